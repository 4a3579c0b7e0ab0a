/*
 * Reads one sample record in many variations, then nested lists and maps, to pin down what is
 * dropped, what is filled in and what fails the whole reading.
 */
import {
  allOf,
  amount,
  type Formed,
  flag,
  mapOf,
  maybe,
  number,
  oneOf,
  read,
  readerOf,
  soundIfThere,
  text,
  word,
} from './form';

const order = {
  id: text,
  side: oneOf('buy', 'sell'),
  status: word<'open'>(),
  price: amount,
  count: maybe(number),
  is_promo: flag,
  fills: maybe([{ price: amount }]),
  fees: maybe(mapOf({ percent: number })),
  bank: maybe({ name: text }),
  held: soundIfThere({ price: amount }),
};
/**
 * The type annotation makes the compiler check `Formed` against the same sample that the reader is
 * tested with.
 */
const whole: Formed<typeof order> = {
  id: '7',
  side: 'buy',
  status: 'open',
  price: '0.5',
  count: 2,
  is_promo: true,
  fills: [{ price: '1' }],
  fees: { BTC: { percent: 1 } },
  bank: { name: 'BCA' },
  held: { price: '2' },
};
/**
 * Left-out lists and maps come back empty and the flag false, while `count`, `bank` and `held` are
 * missing.
 */
const bare = { id: '7', side: 'buy', status: 'open', price: '0.5', is_promo: false, fills: [], fees: {} };

// 1e-7 is first written as "1e-7", which is no plain decimal, and so is rewritten as "0.0000001".
test.each<[string, object, object | undefined]>([
  ['all that was expected, and no more', { ...whole, secret: 1 }, whole],
  ['texts and numbers for each other', { ...whole, id: 7, price: 1e-7, count: '2' }, { ...whole, price: '0.0000001' }],
  [
    'null for whatever may be left out',
    { ...whole, count: null, is_promo: null, fills: null, fees: null, bank: null, held: null },
    bare,
  ],
  [
    'an odd value as none',
    { ...whole, count: {}, is_promo: 'yes', fills: [], fees: {}, bank: 'BCA', held: undefined },
    bare,
  ],
  ['a word that came later', { ...whole, status: 'frozen' }, { ...whole, status: 'frozen' }],
  ['no side that nobody can show', { ...whole, side: 'lend' }, undefined],
  ['no price that is no number', { ...whole, price: 'Rp 5' }, undefined],
  ['no empty price', { ...whole, price: '' }, undefined],
  ['no money that is there and odd', { ...whole, held: { price: null } }, undefined],
  ['no list out of a record', { ...whole, fills: {} }, undefined],
  ['no list in a page of HTML', { ...whole, fills: '<html>' }, undefined],
])('reads %s', (_name, written, known) => {
  expect(readerOf(order)(written)).toEqual(known);
});

test('an entry that can not be read is left out alone, but entries that are all odd are no empty list', () => {
  const orders = { data: { orders: [order], byCoin: mapOf(order) } };
  // `id` is a required text, so null makes the whole entry unreadable.
  const odd = { ...whole, id: null };
  const readAll = (list: unknown[], byCoin: object) => read(orders, { data: { orders: list, byCoin } }).data;
  expect(readAll([odd, whole, null], { BTC: whole, ETH: odd })).toEqual({ orders: [whole], byCoin: { BTC: whole } });
  expect(readAll([], {})).toEqual({ orders: [], byCoin: {} });
  expect(() => readAll([odd], {})).toThrow('no data.orders.id');
  // The odd order also fails at its id, but the list still has a readable entry, which clears that
  // place. The map has none, so its own path is reported.
  expect(() => readAll([whole, odd], { BTC: odd })).toThrow('no data.byCoin.id');
  expect(() => read(orders, { data: { orders: null } })).toThrow('no data.orders');
  // No field was reached, so there is no path to name and the message gives the type of the value
  // instead.
  expect(() => read(orders, '<html>')).toThrow('a string');

  const quote = { fees: maybe(allOf({ price: amount })) };
  expect([{}, { fees: [{ price: 1 }] }].map(readerOf(quote))).toEqual([{ fees: [] }, { fees: [{ price: '1' }] }]);
  // Two entries came and one could be read. The lengths differ, so `allOf` gives up the list, and
  // the quote fails with it because only a missing list counts as empty.
  expect(readerOf(quote)({ fees: [{ price: 1 }, null] })).toBeUndefined();
});
