/*
 * Pins down how an amount is rounded when it changes currency, and how tax and fee are taken out
 * of a quote. The conversions use prices at which the division or product doesn't come out even,
 * so that rounding up and rounding down give different results.
 */
import { changeCurrency } from 'modules/shared/amount/changeCurrency';
import { tradedValue } from './quote';

/**
 * At this price 100 000 rupiah is 0.000333333… of a coin. Eight decimals allow 0.00033334, worth
 * 100 002, or 0.00033333, worth 99 999; the balance decides between them.
 */
const bitcoin = { price: '300000000', decimals: 8 };
const rupiah = { price: '300000000', decimals: 0 };

test.each([
  ['rounds up, so that the amount buys what was meant', '100 000', { ...bitcoin, balance: '500000' }, '0.00033334'],
  ['never costs more than all of the balance', '100 000', { ...bitcoin, balance: '100000' }, '0.00033333'],
  ['stays above a balance that was too low before', '100 000', { ...bitcoin, balance: '5' }, '0.00033334'],
  ['rounds up without a balance', '1 000', bitcoin, '0.00000334'],
])('rupiah in coins: %s', (_, entry, terms, changed) => {
  // At the price of 1 used for the way back, 0.00033334 coins would be worth no whole rupiah. The
  // first entry can only return if it was kept, not calculated again.
  const there = changeCurrency({ entry, isRupiah: true }, { type: 'buy', ...terms });
  expect(there).toMatchObject({ entry: changed, isRupiah: false });
  // Whatever the price has become meanwhile.
  expect(changeCurrency(there, { type: 'buy', ...rupiah, price: '1' })).toMatchObject({ entry, isRupiah: true });
});

test('all of a coin in rupiah is still for sale', () => {
  // The exact value is 3.00000001 rupiah. As the whole balance it becomes 3, because 4 would take
  // more coins than there are; with a balance of 1 there is room to round up to 4.
  const odd = { type: 'sell', price: '300000001', decimals: 0, balance: '0.00000001' } as const;
  expect(changeCurrency({ entry: '0.00000001', isRupiah: false }, odd).entry).toBe('3');
  expect(changeCurrency({ entry: '0.00000001', isRupiah: false }, { ...odd, balance: '1' }).entry).toBe('4');
});

test('the value of the coins is what a buyer pays less tax and fee, and what a seller gets with them', () => {
  const inRupiah = {
    amount: '1000',
    totalAmountDecimal: '1000.55',
    taxAmount: '0.11',
    bourseFee: { amount: '0.22', name: 'Bourse fee' },
  };
  const inCoins = { amount: '1', totalAmountDecimal: '0.00000001' };
  // Tax and fee make 0.33: 1000.55 less that is 1000.22, and 1000.55 plus that is 1000.88. The
  // `amount` of 1000 plays no part in either.
  expect(tradedValue({ finalPrice: '1', debit: inRupiah, credit: inCoins }, 'buy').toFixed()).toBe('1000.22');
  expect(tradedValue({ finalPrice: '1', debit: inCoins, credit: inRupiah }, 'sell').toFixed()).toBe('1000.88');
});
