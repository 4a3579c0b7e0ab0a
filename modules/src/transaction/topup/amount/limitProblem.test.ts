/*
 * Checks limitProblem at and around each limit, with and without limits given.
 */
import i18n from 'packages/i18n';
import { limitProblem } from './limitProblem';

const byBCA = { minimum: 10_000, maximum: 1_000_000, step: 1000 };

test.each([
  ['0', byBCA, /10.000/],
  ['9000', byBCA, /10.000/],
  ['10000', byBCA, undefined],
  ['10500', byBCA, /1.000/],
  ['1000000', byBCA, undefined],
  ['1000001', byBCA, /1.000.000/],
  ['0', {}, /Rp 1/],
  ['1', {}, undefined],
])('a deposit of %s within %j', async (amount, limits, problem) => {
  await i18n.changeLanguage('en');
  // No problem becomes '', which only /^$/ matches, so an unexpected message fails too.
  expect(limitProblem(amount, limits) ?? '').toMatch(problem ?? /^$/);
});
