/*
 * Checks how open orders are sorted into families by their link and flagged, and which comparison
 * sign goes with each kind of trigger. The orders hold only the fields that grouping reads, plus a
 * name to recognise them by in the result.
 */
import { getTriggerPriceComparisonSymbol, groupAndMapOrders } from './orders';

const order = (name: string, type: string, linkId?: string, id: string | undefined = name) => ({
  name,
  type,
  client_order_id: id,
  client_order_link_id: linkId,
});

test('each order is followed by its take profit and then its stop loss', () => {
  // Empty strings keep the default id from stepping in, so the order object itself becomes the
  // grouping key. Its copy at the end is another object and therefore forms a family of its own.
  const alone = order('alone', 'STOP', '', '');
  const orders = [
    order('stop loss', 'STOP_LIMIT', 'family'),
    order('take profit', 'MARKET_IF_TOUCHED', 'family'),
    alone,
    order('other', 'LIMIT'),
    order('parent', 'LIMIT', 'family'),
    order('orphan', 'LIMIT_IF_TOUCHED', 'gone'),
    { ...alone, name: 'another alone' },
  ];
  // Names come in the order in which the mapping sets its flags, so the lists below must follow
  // it.
  const flags = (row: object) =>
    Object.entries(row)
      .filter(([, value]) => value === true)
      .map(([flag]) => flag);
  expect(groupAndMapOrders(orders).map(({ name, ...row }) => [name, ...flags(row)])).toEqual([
    ['parent'],
    ['take profit', 'isTrigger', 'isTakeProfit', 'isMarketOrderTrigger', 'isFirstTriggerInGroup'],
    ['stop loss', 'isTrigger', 'isStopLoss', 'isLastTriggerInGroup'],
    ['alone', 'isTrigger', 'isStopOrder', 'isMarketOrderTrigger', 'isFirstTriggerInGroup', 'isLastTriggerInGroup'],
    ['other'],
    ['orphan', 'isTrigger', 'isTakeProfit', 'isFirstTriggerInGroup', 'isLastTriggerInGroup'],
    [
      'another alone',
      'isTrigger',
      'isStopOrder',
      'isMarketOrderTrigger',
      'isFirstTriggerInGroup',
      'isLastTriggerInGroup',
    ],
  ]);
});

test.each([
  ['STOP_ORDER', '>=', '<='],
  ['STOP_LOSS', '>=', '<='],
  ['TAKE_PROFIT', '<=', '>='],
  ['REGULAR_ORDER', '', ''],
])('%s is placed at %j its price to buy and %j to sell', (kind, buy, sell) => {
  expect([getTriggerPriceComparisonSymbol(kind, true), getTriggerPriceComparisonSymbol(kind, false)]).toEqual([
    buy,
    sell,
  ]);
});
