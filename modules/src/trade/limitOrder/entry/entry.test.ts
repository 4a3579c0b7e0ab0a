/*
 * Runs findProblem, typePrice and toPriceEntry over tables of cases. The order checks share one
 * set of terms, which a row may override in part. The price cases compare strings exactly, so
 * grouping spaces and a trailing point count.
 */
import { toPriceEntry, typePrice } from 'modules/shared/amount/priceEntry';
import { bn } from 'packages/utils/bn';
import { findProblem, type Terms } from './checks';

const terms: Terms = {
  currentPrice: '1000',
  minimum: '10000.00',
  maximum: '1000000.50',
  balance: '500000',
  allowance: '400000',
};

// Limits are inclusive: 400000 against an allowance of 400000 passes, 400001 doesn't. Coins are
// judged by their worth, so 9.99 at 1000 is 9990, below the minimum of 10000.
test.each([
  ['at the border of everything', 'buy', '1000', '400000', true, {}, undefined],
  ['dearer than today', 'buy', '1000.01', '20000', true, {}, 'price'],
  ['sold for less than today', 'sell', '999.99', '20', false, {}, 'price'],
  ['too small in coins', 'buy', '1000', '9.99', false, {}, 'minimum'],
  ['one rupiah too large', 'buy', '1000', '1000001', true, {}, 'maximum'],
  ['more than the customer has', 'buy', '1000', '500001', true, {}, 'balance'],
  ['more coins than the customer has', 'sell', '2000', '30', false, { balance: '29.99999999' }, 'balance'],
  ['too much for all open orders', 'buy', '1000', '400001', true, {}, 'allowance'],
  ['an order that makes room for itself', 'buy', '900', '450000', true, { ownValue: '50000.50' }, undefined],
  ['nothing known yet', 'buy', '1000', '1', true, { ...none() }, undefined],
] as const)('%s', (_what, side, price, amount, isRupiah, more, problem) => {
  expect(findProblem({ side, price: bn(price), amount: bn(amount), isRupiah }, { ...terms, ...more })).toBe(problem);
});

/**
 * Must stay a hoisted function declaration, as the table above calls it while the module loads.
 */
function none(): Terms {
  return { currentPrice: undefined, minimum: undefined, maximum: undefined, balance: undefined, allowance: undefined };
}

test.each([
  ['1 842 350 000', '1.842.350.0001', '18 423 500 001'],
  ['999', '9995', '9 995'],
  ['500.5', '1500,5', '1 500.'],
  ['500', '500,', '500.'],
  ['500.5', '500,55', '500.5'],
  ['0', '0,', '0.'],
  ['0.505', '0,5051', '0.5051'],
  ['1 000', '', '0'],
  ['1 000', '1.842.350.000', '1 842 350 000'],
])('a price of %j edited to %j is %j', (before, typed, after) => {
  expect(typePrice(before, typed)).toBe(after);
});

// Decimals are cut, not rounded: 12.3456 gives 12.34.
test('a price fills its field as it is shown elsewhere', () => {
  expect(['990000.4', '505', '0.505', '12.3456'].map(toPriceEntry)).toEqual(['990 000', '505', '0.505', '12.34']);
});
