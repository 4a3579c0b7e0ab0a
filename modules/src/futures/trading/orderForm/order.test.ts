/*
 * Follows an order from what is typed to what is sent: its estimate, the problems found with it,
 * the family of orders made from it, the trigger fields, and the price of liquidation. Nearly all
 * cases about orders start from the same bid of 0.01 at 100 and spread their changes over a copy,
 * so no case sees what another did. The offers lie evenly around that price, which lets limit and
 * market orders come to the same sums.
 */
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { bn } from 'packages/utils/bn';
import { findProblem } from './checks';
import { chooseSizeIn, chooseType, emptyEntry, type PerpsEntry, type PerpsSide, rulesOf, typeSize } from './entry';
import { type BestPrices, estimateOrder } from './estimate';
import { familyOf } from './family';
import { measure, type TriggerSide, typePercent, typeTriggerPrice } from './triggerEntry';
import { calculateEstimatedLiquidationPrice, liquidationPriceOf } from './triggerPrices';

const symbol = 'BTCUSDT-PERP';
/**
 * Prices move in steps of 0.5 and have one decimal, sizes in steps of 0.002 and have three. The
 * cases below lean on these numbers.
 */
const rules = rulesOf({
  symbol,
  status: FeatureFlagStatus.LIVE,
  price_tick_size: '0.5',
  quantity_tick_size: '0.002',
  min_price: '10',
  max_price: '200000',
  min_size: '0.002',
  max_size: '5',
});
/**
 * The middle is (101 + 99) / 2 = 100, the price of the bid.
 */
const best = { ask: 101, bid: 99 };
const assets = { base: 'BTC', quote: 'USDT' };
const bid: PerpsEntry = { ...emptyEntry(), price: '100', size: '0.01' };
/**
 * Keeps the typed price of 100, which must not count for a market order. The case where nobody
 * sells shows that: it comes to 99.
 */
const market: PerpsEntry = { ...bid, type: 'MARKET' };
/**
 * The two guards watch different prices, so a mix-up of them would show in what is sent. Limits
 * come in the order take profit, stop loss.
 */
const guarded = (takeProfit?: string, stopLoss?: string, limits: [string?, string?] = []): Partial<PerpsEntry> => ({
  hasTriggers: true,
  takeProfit: { price: takeProfit, limit: limits[0], basis: 'MARK' },
  stopLoss: { price: stopLoss, limit: limits[1], basis: 'LAST' },
});
/**
 * Spread over the bid, it keeps the price of 100, which counts only if the stop type is LIMIT.
 */
const stop = (stopPrice: string, stopType: PerpsEntry['stopType'], stopBasis: PerpsEntry['stopBasis'] = 'MARK') =>
  ({ type: 'STOP_ORDER', stopPrice, stopType, stopBasis }) as const;

// The expected texts are price, ordered coins and their worth, then wanted coins and their worth.
// A size of 0.003 is cut down to the step at 0.002, worth 0.2, while 0.003 and 0.3 remain as what
// was asked for. With no offers the price is 0, and a typed worth buys no coins instead of being
// divided by 0.
test.each<[string, PerpsEntry, BestPrices, string[]]>([
  ['coins in whole steps', { ...bid, size: '0.003' }, best, ['100', '0.002', '0.2', '0.003', '0.3']],
  ['a typed worth', { ...bid, size: '1', sizeIn: 'quote' }, best, ['100', '0.01', '1', '0.01', '1']],
  ['a market order lies between the offers', market, best, ['100', '0.01', '1', '0.01', '1']],
  ['nobody sells', market, { ask: 0, bid: 99 }, ['99', '0.01', '0.99', '0.01', '0.99']],
  ['no offers at all', { ...market, sizeIn: 'quote' }, { ask: 0, bid: 0 }, ['0', '0', '0', '0', '0.01']],
])('what an order comes to: %s', (_, entry, offers, expected) => {
  const { price, sizeBase, sizeQuote, wantedBase, wantedQuote } = estimateOrder(entry, offers, rules);
  expect([price, sizeBase, sizeQuote, wantedBase, wantedQuote].map((amount) => amount.toFixed())).toEqual(expected);
});

test('a size has as many decimals as its unit, and another unit empties it', () => {
  // A fourth decimal is refused, so the text from before stays.
  const typed = typeSize({ ...bid, size: '0.012' }, '0,0123', rules);
  expect(typed.size).toBe('0.012');
  const inQuote = chooseSizeIn(typed, 'quote');
  expect(inQuote.size).toBeUndefined();
  // In the quote currency the decimals of the price apply. There is one, so 5,25 is refused and
  // 5.2 stays.
  expect(typeSize({ ...inQuote, size: '5.2' }, '5,25', rules).size).toBe('5.2');
});

const LONG = 'To go long, ';
// The fourth value is a part of the expected message, or undefined if nothing may speak against
// the order; a fifth replaces the usual offers. A stop has to lie beyond the offer and not on it:
// buying at 101 with an ask of 101 is refused. Without an ask there is nothing to compare with, so
// a stop at 20 passes.
test.each<[string, Partial<PerpsEntry>, PerpsSide, string | undefined, BestPrices?]>([
  ['a bid', {}, 'BUY', undefined],
  ['no offers', { type: 'MARKET' }, 'BUY', 'There is no price on offer right now.', { ask: 0, bid: 0 }],
  ['too cheap', { price: '9.5' }, 'BUY', 'The lowest price is USDT 10.'],
  ['too dear', { price: '200000.5' }, 'SELL', 'The highest price is USDT 200.000.'],
  ['too small', { size: '0.001' }, 'BUY', 'The smallest order is BTC 0,002.'],
  ['too large', { size: '6' }, 'BUY', 'The largest order is BTC 5.'],
  ['a stop at 0', stop('0', 'MARKET'), 'BUY', 'The trigger price has to be above 0.'],
  ['a stop below the range', stop('5', 'MARKET'), 'BUY', 'The lowest trigger price is USDT 10.'],
  ['a stop that would buy at once', stop('101', 'MARKET'), 'BUY', 'To buy, the trigger price has to be above'],
  ['a stop that buys without an offer', stop('20', 'MARKET'), 'BUY', undefined, { ask: 0, bid: 99 }],
  ['a stop that would sell at once', stop('99', 'MARKET'), 'SELL', 'To sell, the trigger price has to be below'],
  ['a stop at its own limit', stop('100', 'LIMIT'), 'BUY', 'To buy, the trigger price has to be below your price.'],
  ['a stop above its limit', stop('100.5', 'LIMIT'), 'SELL', undefined],
  ['a guarded long position', guarded('110', '90'), 'BUY', undefined],
  ['a guarded short position', guarded('90', '110'), 'SELL', undefined],
  ['both triggers at 0', guarded('0', '0'), 'BUY', 'The price has to be above 0.'],
  ['a trigger at the price', guarded('100'), 'BUY', "Take profit and stop loss can't be the price"],
  [
    'triggers the wrong way round',
    guarded('90', '110'),
    'BUY',
    `${LONG}take profit has to be above the price of the order, and`,
  ],
  ['a profit that is a loss', guarded('90', '80'), 'BUY', `${LONG}take profit has to be above the price of the order.`],
  ['a stop loss that is no loss', guarded(undefined, '110'), 'BUY', `${LONG}stop loss has to be below`],
  ['a limit that nothing sets off', guarded(undefined, undefined, [undefined, '89']), 'BUY', 'needs a trigger price'],
  [
    'a stop loss that could never be filled',
    guarded(undefined, '90', [undefined, '95']),
    'BUY',
    'The limit price is too high.',
  ],
  ['a guard without any price', guarded(), 'BUY', 'Enter a price for take profit or stop loss'],
  ['triggers that were taken back', { ...guarded('90'), hasTriggers: false }, 'BUY', undefined],
])('what speaks against an order: %s', (_, change, side, problem, offers = best) => {
  const entry = { ...bid, ...change };
  const found = findProblem({
    entry,
    estimate: estimateOrder(entry, offers, rules),
    side,
    best: offers,
    rules,
    assets,
  });
  if (problem) expect(found).toContain(problem);
  else expect(found).toBeUndefined();
});

// A case names only what is special about its orders. Symbol, size and side are filled in below.
test.each<[string, Partial<PerpsEntry>, PerpsSide, object]>([
  [
    'a bid that may only wait',
    { isPostOnly: true },
    'BUY',
    { order: { type: 'LIMIT', price: '100', timeInForce: 'GTC', execInst: 'POST_ONLY' } },
  ],
  [
    'a stop order at market',
    { ...stop('120', 'MARKET', 'LAST'), isPostOnly: true },
    'BUY',
    { order: { type: 'STOP', stopPrice: '120', execInst: 'LAST' } },
  ],
  [
    'a stop order with a limit',
    stop('90', 'LIMIT'),
    'SELL',
    { order: { type: 'STOP_LIMIT', stopPrice: '90', price: '100', timeInForce: 'GTC', execInst: 'MARK' } },
  ],
  [
    'a guarded bid, whose price its guards repeat',
    guarded('1 100', '90', [undefined, '89.5']),
    'BUY',
    {
      order: { type: 'LIMIT', price: '100', timeInForce: 'GTC' },
      takeProfit: {
        type: 'MARKET_IF_TOUCHED',
        stopPrice: '1100',
        price: '100',
        timeInForce: 'GTC',
        execInst: 'MARK,CLOSE',
      },
      stopLoss: { type: 'STOP_LIMIT', stopPrice: '90', price: '89.5', timeInForce: 'GTC', execInst: 'LAST,CLOSE' },
    },
  ],
  [
    'a guarded bid that may not wait: its guards have to',
    { timeInForce: 'FOK', ...guarded('110', '90', ['111']) },
    'BUY',
    {
      order: { type: 'LIMIT', price: '100', timeInForce: 'FOK' },
      takeProfit: {
        type: 'LIMIT_IF_TOUCHED',
        stopPrice: '110',
        price: '111',
        timeInForce: 'GTC',
        execInst: 'MARK,CLOSE',
      },
      stopLoss: { type: 'STOP', stopPrice: '90', price: '100', timeInForce: 'GTC', execInst: 'LAST,CLOSE' },
    },
  ],
  [
    'a guarded market order',
    { type: 'MARKET', ...guarded(undefined, '110') },
    'SELL',
    { order: { type: 'MARKET' }, stopLoss: { type: 'STOP', stopPrice: '110', execInst: 'LAST,CLOSE' } },
  ],
])('what is sent for %s', (_, change, side, expected) => {
  const entry = { ...bid, ...change };
  // Guards close what the order opens, so they are expected on the opposite side.
  const other = side === 'BUY' ? 'SELL' : 'BUY';
  const family = Object.entries(expected).map(([name, order]) => [
    name,
    { symbol, size: '0.01', side: name === 'order' ? side : other, ...order },
  ]);
  // Going through JSON drops keys that are undefined, such as the guards of an order that has
  // none.
  expect(JSON.parse(JSON.stringify(familyOf(entry, estimateOrder(entry, best, rules), side, symbol)))).toEqual(
    Object.fromEntries(family),
  );
});

test('what a stop order can not have is gone, also when it is a limit order again', () => {
  const entry = { ...bid, ...guarded('110', '90'), isPostOnly: true };
  // The change to a stop order wipes triggers and post-only, and the change back must not bring
  // them up again.
  const again = chooseType(chooseType(entry, 'STOP_ORDER'), 'LIMIT');
  expect(again).toMatchObject({ hasTriggers: false, takeProfit: { basis: 'MARK' }, isPostOnly: false });
  // Needs a check of its own: toMatchObject passes over keys it wasn't given, so a price left
  // behind would go unnoticed above.
  expect(again.takeProfit.price).toBeUndefined();
});

const empty = { basis: 'MARK', hasLimit: false } as const;
const side = (type: TriggerSide['type'], isLong: boolean, entryPrice = 100) => ({
  type,
  isLong,
  entryPrice: bn(entryPrice),
});

// Percentages are measured from an entry price of 100 and carry no sign. A take profit of a long
// position at 90 gives 10 with isBelowZero set, as it would be a loss.
test.each<[TriggerSide, string, string, boolean?]>([
  [side('TP', true), '110', '10'],
  [side('SL', true), '95', '5'],
  [side('TP', false), '95', '5'],
  [side('SL', false), '105', '5'],
  [side('TP', true), '90', '10', true],
])('price and percentage work each other out: %j', (of, price, percent, isBelowZero = false) => {
  expect(typeTriggerPrice(empty, price, of, rules)).toMatchObject({ price, percent, isBelowZero });
  // Left out for a loss, since 10 without its sign would lead to 110 and not back to 90.
  if (!isBelowZero) expect(typePercent(empty, percent, of, rules)).toMatchObject({ price, percent });
});

test('a percentage leads to a price that the market takes, and not below 0', () => {
  // 1 % above 89,995 is 90,894.95, which goes to the nearest half.
  expect(typePercent(empty, '1', side('TP', true, 89_995), rules).price).toBe('90 895');
  const whole = typePercent(empty, '100', side('SL', true), rules);
  // 100 % below the entry price is just 0 and still allowed. Anything more would be negative, so
  // the next line expects the very same object back.
  expect(whole.price).toBe('0');
  expect(typePercent(whole, '100,1', side('SL', true), rules)).toBe(whole);
  expect(typePercent(whole, '', side('SL', true), rules).price).toBeUndefined();
  // A refused key in one field leaves the other alone.
  const typed = typePercent(empty, '1,25', side('TP', true, 333), rules);
  // The second decimal is refused, and toBe proves that nothing was worked out anew. Otherwise the
  // percentage would change from 1,25 to about 1,2, as the price had been rounded to the step.
  expect(typeTriggerPrice(typed, '337,05', side('TP', true, 333), rules)).toBe(typed);
  // An entry price of 0 leaves nothing to take a percentage of.
  expect(measure({ ...empty, price: '5' }, side('TP', true, 0)).percent).toBeUndefined();
});

test('the price of liquidation lies as far away as the margin lasts', () => {
  // A margin of 10 lasts for a move of 10 / 2 = 5, down for a purchase and up for a sale.
  const position = { availableMargin: bn(10), notional: bn(2), price: bn(100) };
  expect(calculateEstimatedLiquidationPrice({ ...position, side: 'BUY' }).toFixed()).toBe('95');
  expect(calculateEstimatedLiquidationPrice({ ...position, side: 'SELL' }).toFixed()).toBe('105');
  expect(() => calculateEstimatedLiquidationPrice({ ...position, availableMargin: bn(0), side: 'BUY' })).toThrow(
    'Invalid availableMargin: must be a positive finite number.',
  );
});

// Here the position counts too, with its sign. Selling 2 on top of -3 leaves 5 coins short, so the
// margin lasts for 10 / 5 = 2 and the price is 102. Buying 2 against -1 leaves 1 coin long, which
// gives 100 - 10 = 90. Where the order only reduces or ends a position, or has no price, there is
// no result.
test.each<[string, number, PerpsSide, string?, number?]>([
  ['the first order', 0, 'BUY', '95'],
  ['an order that adds to a position', -3, 'SELL', '102'],
  ['an order that turns a position round', -1, 'BUY', '90'],
  ['an order that makes a long position smaller', 3, 'SELL', undefined],
  ['an order that ends a short position', -2, 'BUY', undefined],
  ['an order without a price', 0, 'BUY', undefined, 0],
])('the confirmation of %s names the right price of liquidation', (_, held, side, expected, price = 100) => {
  const order = { availableMargin: bn(10), notional: bn(2), price: bn(price) };
  expect(liquidationPriceOf({ ...order, held, side })?.toFixed()).toBe(expected);
});
