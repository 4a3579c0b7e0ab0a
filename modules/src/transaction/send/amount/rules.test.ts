/*
 * Checks which rule a send breaks first, at the edges of each: an amount equal to the minimum or
 * to the remaining limit passes, and one unit above the limit doesn't.
 */
import { bn } from 'packages/utils/bn';
import { findBreach, type SendRules } from './rules';

/**
 * The base case; rows override single terms.
 */
const rules: SendRules = { minimum: '0.01', unit: bn('0.000001'), remaining: '5', isFree: false };

test.each([
  ['0', rules, 'minimum'],
  ['0.009', rules, 'minimum'],
  ['0.01', rules, undefined],
  ['5', rules, undefined],
  ['5.000001', rules, 'limit'],
  ['5.000001', { ...rules, remaining: undefined }, undefined],
  ['0.0000001', { ...rules, minimum: '' }, 'unit'],
  ['0', { ...rules, minimum: '' }, 'minimum'],
  ['4', { ...rules, grossMinimum: bn(4.5) }, 'gross'],
] as const)('a send of %s breaks %j: %s', (amount, terms, breach) => {
  expect(findBreach(bn(amount), terms)).toBe(breach);
});
