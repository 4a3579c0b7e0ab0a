/*
 * Checks how the price, amount and total of an order follow one another, and which problem a
 * written order is stopped for. Each case chains the form's own functions, which return a new
 * order or the same one unchanged, so one starting order serves many cases. Results are compared
 * as they are shown, with points between thousands and a decimal comma, while the entry form
 * inside puts spaces there. The last table turns the order into plain decimals first, then holds
 * it against limits and balances.
 */
import { toShown } from 'modules/shared/amount/entryForm';
import { bn } from 'packages/utils/bn';
import { findProblem, NO_AMOUNT } from './checks';
import {
  afterPlacing,
  emptyOrder,
  type OrderEntry,
  percentOf,
  readOrder,
  stepPrice,
  takePrice,
  takeShare,
  turnTo,
  typeAmount,
  typePrice,
  typeTotal,
} from './entry';

/**
 * Prices go by 10, coins by 0.0001 and money by whole units, so the totals below have no decimals.
 */
const rules = { priceTickSize: bn(10), quantityTickSize: bn('0.0001'), quoteDecimals: 0 };
const balances = { base: bn('0.5'), quote: bn(100_000_000) };
const buy = takePrice(emptyOrder('BUY'), 1_500_000_000, rules);
const sell = takePrice(emptyOrder('SELL'), 1_500_000_000, rules);

/**
 * An absent figure stays undefined, so the tables can tell an empty field from one that holds 0.
 */
const shown = ({ price, amount, total }: OrderEntry) => [price, amount, total].map((entry) => entry && toShown(entry));

// A quarter of 100,000,000 is 25,000,000, which buys 0.01666… and is cut to 0.0166; the total is
// then worked out again as 24,900,000. A typed total of 1,000,000 buys 0.0006 but stays as typed.
test.each<[string, OrderEntry, (string | undefined)[]]>([
  ['a typed amount has its total', typeAmount(buy, '0,01', rules), ['1.500.000.000', '0,01', '15.000.000']],
  [
    'a typed total stays, and buys whole ticks',
    typeTotal(buy, '1000000', rules),
    ['1.500.000.000', '0,0006', '1.000.000'],
  ],
  [
    'the amount stays at another price',
    takePrice(typeAmount(buy, '0,01', rules), 1.2e9, rules),
    ['1.200.000.000', '0,01', '12.000.000'],
  ],
  [
    'a total that was typed last stays at another price',
    takePrice(typeTotal(buy, '1500000', rules), 3e9, rules),
    ['3.000.000.000', '0,0005', '1.500.000'],
  ],
  [
    'a quarter of the money is a quarter or a hair less',
    takeShare(buy, 0.25, balances, rules),
    ['1.500.000.000', '0,0166', '24.900.000'],
  ],
  ['all coins', takeShare(sell, 1, balances, rules), ['1.500.000.000', '0,5', '750.000.000']],
  [
    'all money for a market order',
    takeShare(turnTo(buy, { type: 'MARKET' }, rules), 1, balances, rules),
    ['1.500.000.000', undefined, '100.000.000'],
  ],
  ['a tiny price from the book', takePrice(emptyOrder(), 1.2e-7, rules), ['0,00000012', undefined, undefined]],
  ['without a price the total waits', typeAmount(emptyOrder(), '0,01', rules), [undefined, '0,01', undefined]],
])('%s', (_, order, figures) => {
  expect(shown(order)).toEqual(figures);
});

test('after an order the form is empty, but for what was typed while it was on its way', () => {
  const sent = typeTotal(buy, '1500000', rules);
  // Only the price has changed since sending. The leading total is still the one that was sent, so
  // both amounts go and the new price stays.
  expect(shown(afterPlacing(takePrice(sent, 3e9, rules), sent))).toEqual(['3.000.000.000', undefined, undefined]);
  // Now the amount leads instead of the total, so the very same object must come back.
  const next = typeAmount(sent, '0,02', rules);
  expect(afterPlacing(next, sent)).toBe(next);
});

test('a fraction of a rupiah is paid by who buys, and lost by who sells', () => {
  // 0.57 times 100,000.3 is 57,000.171: rounded up to 57,001 for the buyer, and down to 57,000 for
  // the seller.
  const cheap = { priceTickSize: bn('0.01'), quantityTickSize: bn('0.1'), quoteDecimals: 0 };
  const total = (side: 'BUY' | 'SELL') =>
    typeAmount(takePrice(emptyOrder(side), '0.57', cheap), '100000,3', cheap).total;
  expect([total('BUY'), total('SELL')]).toEqual(['57 001', '57 000']);
});

test('the steps of a price lead from tick to tick, and never to nothing', () => {
  // 1 005 lies between two ticks, so a step goes to the next tick on that side and not a full 10
  // further. A step down from 10 would reach 0, so the order keeps its price.
  const from = (price: string, direction: 1 | -1) => stepPrice({ ...buy, price }, direction, rules).price;
  expect([from('1 005', 1), from('1 005', -1), from('1 010', -1), from('10', -1), from('0', 1)]).toEqual([
    '1 010',
    '1 000',
    '1 000',
    '10',
    '10',
  ]);
});

test('the slider tells what the order takes of the balance', () => {
  const share = (order: OrderEntry) => percentOf(order, balances);
  expect([
    share(buy),
    share(typeTotal(buy, '33000000', rules)),
    share(typeTotal(buy, '200000000', rules)),
    share(typeAmount(sell, '0,125', rules)),
    percentOf(typeAmount(sell, '1', rules), { base: bn(0) }),
    percentOf(sell, { base: bn(0) }),
  ]).toEqual([0, 33, 100, 25, 100, 0]);
});

/**
 * Both ends are allowed: a value of 50,000,000 and a size of 0.0002 pass below.
 */
const limits = {
  baseAsset: 'BTC',
  quoteAsset: 'IDR',
  minSize: bn('0.0002'),
  maxSize: bn(1),
  minValue: bn(50_000),
  maxValue: bn(50_000_000),
  priceTickSize: bn(10),
};
const market = (side: 'BUY' | 'SELL') => emptyOrder(side, 'MARKET');
/**
 * Covers the cost of the cases that use it, so that only size or value can stop them.
 */
const rich = { base: bn(1000), quote: bn(1e12) };

// Where two rules are broken at once, the case fixes which is named: 0.1 comes to 150,000,000,
// above both the balance and maxValue, and the balance is what the customer hears of.
test.each<[string, OrderEntry, object, string | undefined]>([
  ['no amount', buy, balances, NO_AMOUNT],
  ['a market order to buy for nothing', typeAmount(market('BUY'), '1', rules), balances, NO_AMOUNT],
  ['all that there is', typeTotal(turnTo(buy, { type: 'MARKET' }, rules), '50000000', rules), balances, undefined],
  ['more than there is', typeAmount(buy, '0,1', rules), balances, 'Your balance is too low.'],
  [
    'too little value before too little of the coin',
    typeAmount(takePrice(buy, 1000, rules), '0,0001', rules),
    balances,
    'The smallest order is IDR 50.000.',
  ],
  ['too little of the coin', typeAmount(buy, '0,0001', rules), balances, 'The smallest order is BTC 0,0002.'],
  ['too much value', typeAmount(buy, '0,5', rules), rich, 'The largest order is IDR 50.000.000.'],
  ['too much of the coin', typeAmount(market('SELL'), '2', rules), rich, 'The largest order is BTC 1.'],
  ['a market order to sell for little', typeAmount(market('SELL'), '0,0002', rules), balances, undefined],
  [
    'a price between two ticks',
    typeAmount(typePrice(buy, '1000000005', rules), '0,01', rules),
    balances,
    'Minimum price tick is 10 IDR',
  ],
  ['balances that nobody knows', typeAmount(buy, '0,03', rules), {}, undefined],
])('%s', (_, order, owned, problem) => {
  expect(findProblem(readOrder(order, rules), limits, owned)).toBe(problem);
});
