/*
 * Pins down the arithmetic and the checks behind the plan form: splitting shares, reading amounts
 * and percentages, limits, basket rules and change detection. The cases sit mostly at the edges,
 * where rounding or a comparison would tip the other way.
 */
import { bn } from 'packages/utils/bn';
import { K_INITIAL_SCHEDULE } from '../constants';
import {
  amountProblem,
  changesOf,
  evenShares,
  isBasketSound,
  leastPercentage,
  readPercentage,
  toDigits,
} from './planForm';

/**
 * The cast is enough because evenShares reads nothing but currency_id and passes the asset on
 * untouched.
 */
const assets = (...ids: number[]) => ids.map((currency_id) => ({ currency_id }) as Parameters<typeof evenShares>[0][0]);
/**
 * Ids are the positions, so two calls with the same allocations give equal shares in different
 * objects.
 */
const sharesOf = (...allocations: string[]) => allocations.map((allocation, id) => ({ id, allocation, asset: null }));

// Three assets get floor(100 / 3) = 33 each and the 1 left over goes to the lowest id, 2. Seven
// get 14 each, and the remaining 2 go to ids 1 and 2.
test.each([
  [
    [7, 2, 5],
    ['2:34', '5:33', '7:33'],
  ],
  [
    [1, 2, 3, 4, 5, 6, 7],
    ['1:15', '2:15', '3:14', '4:14', '5:14', '6:14', '7:14'],
  ],
])('the assets %j share a purchase evenly, by their ids', (ids, shares) => {
  expect(evenShares(assets(...ids)).map(({ id, allocation }) => `${id}:${allocation}`)).toEqual(shares);
});

// Decimals are cut off, not rounded up: 100000.5 becomes 100000.
test('what the exchange writes with decimals keeps its size in the field', () => {
  expect([toDigits('100000.00'), toDigits(150000), toDigits('100000.5'), toDigits(''), toDigits(undefined)]).toEqual([
    '100000',
    '150000',
    '100000',
    undefined,
    undefined,
  ]);
});

// 33333 lies just under 33333.3333 and 33334 just over it; likewise 500001 exceeds 500000.5. An
// empty amount is no problem yet.
test.each([
  ['', undefined],
  ['33333', 'minimum'],
  ['33334', undefined],
  ['500000', undefined],
  ['500001', 'maximum'],
])('an amount of "%s" between limits that are no whole rupiah', (amount, problem) => {
  expect(amountProblem(amount, { min: bn('33333.3333'), max: bn('500000.5') })).toBe(problem);
});

// 11000 of 30000 is 36.67 per cent, rounded up to 37; of 5000000 it is 0.22, rounded up to 1.
test('each asset gets 11,000 rupiah at least', () => {
  expect(['0', '30000', '100000', '1000000', '5000000'].map(leastPercentage)).toEqual([undefined, 37, 11, 2, 1]);
  expect(isBasketSound('Mine', sharesOf('50', '40', '10'), 11)).toBe(false);
  expect(isBasketSound('Mine', sharesOf('50', '39', '11'), 11)).toBe(true);
  expect(isBasketSound('Mine', sharesOf('50', '30', '10'))).toBe(false);
  expect(isBasketSound(' ', sharesOf('50', '50'))).toBe(false);
  // An asset that gets nothing is none of the plan.
  expect(isBasketSound('Mine', sharesOf('100', '0'))).toBe(false);
});

test('a share is whole per cent', () => {
  expect(['', '12a', '07', ',', '100'].map(readPercentage)).toEqual(['0', '12', '7', '0', '100']);
});

test('another amount, schedule, name or share is a change, and nothing else', () => {
  const plan = { id: '1', title: 'Mine', amount: '100000', shares: sharesOf('50', '50'), schedule: K_INITIAL_SCHEDULE };
  expect(changesOf(plan, { ...plan, shares: sharesOf('50', '50') })).toEqual([]);
  for (const [part, change] of Object.entries({
    title: { title: 'Ours' },
    amount: { amount: '150000' },
    assets: { shares: sharesOf('60', '40') },
    schedule: { schedule: { ...K_INITIAL_SCHEDULE } },
  })) {
    // Shares are compared by id and allocation, so an equal copy is no change. Schedules are
    // compared by reference, so even a copy with the same content counts.
    expect(changesOf(plan, { ...plan, ...change })).toEqual([part]);
  }
});
