import dayjs from 'dayjs';
import {
  getOpenPositions,
  getPerpsOpenOrders,
  getPerpsOrderHistory,
  getPerpsTradeHistory,
  isTriggerOrder,
  isWaiting,
  K_ORDER_TYPE_MARKET,
  K_PERPS_EXEC_INST_CLOSE,
  K_PERPS_FILLED_ORDER_STATUS,
  K_STORAGE_PERPS_FIRST_TRADE_KEY,
  K_TRACKING_CLICK_LIMIT_BUY_PERPS,
  K_TRACKING_CLICK_LIMIT_SELL_PERPS,
  K_TRACKING_CLICK_MARKET_BUY_PERPS,
  K_TRACKING_CLICK_MARKET_SELL_PERPS,
  K_TRACKING_CLICK_TRADE_PERPS,
  K_TRACKING_FIRST_TRADE_PERPS,
  ORDER_REJECTED,
  outcomeOf,
  type PerpsOrder,
  type PlacedPerpsOrder,
  postPerpsOrder,
  tellPlaced,
  useFetch,
  useProStore,
  type WantedPerpsOrder,
  whatIsMissing,
  whyNothingCame,
} from 'modules/pro/core/public';
import i18n from 'packages/i18n';
import {
  type Ask,
  explain,
  type MoneyMove,
  type MoneyOutcome,
  type SendMoney,
  sameCustomer,
  useMoneySteps,
} from 'packages/network';
import { askThrough } from 'packages/network/money/moveMoney';
import { randomUUID } from 'packages/platform/random';
import { defaultKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { steadyNow } from 'packages/utils/steadyNow';
import { useRef } from 'react';
import { useRefreshSoon } from '../orders/useRefreshSoon';
import { isMarketPriced, type PerpsEntry } from './entry';
import type { Estimate } from './estimate';
import type { Family, Guard } from './family';
import { type MissingGuard, tellMissingGuards } from './missingGuards';

/** With the exchange's time of the press, from which on the order can be found. */
type SentOrder = WantedPerpsOrder & { at: number };
type SentGuard = SentOrder & {
  guard: Guard;
  /** The order whose position it guards, and when that was pressed by the device's clock. */
  opener?: Pick<SentOrder, 'clientOrderId'> & { pressedAt: number };
};
/** An order with what is sent as soon as it stands. */
type SentFamily = SentOrder & { guards: SentGuard[] };

const HOUR_MS = 3_600_000;
const MINUTE_MS = 60_000;

const placing = {
  request: ({ at: _, ...order }: SentOrder) => postPerpsOrder(order),
  lookUp: async ({ clientOrderId, symbol, at }: Pick<SentOrder, 'clientOrderId' | 'symbol' | 'at'>, ask: Ask) => {
    const isIt = (order: { client_order_id?: string }) => order.client_order_id === clientOrderId;
    const open = (await ask(getPerpsOpenOrders({ limit: 200, symbol }))).data.data.orders.find(isIt);
    if (open) return { data: open };
    const window = { limit: 100, symbol, timeStart: at - HOUR_MS, timeEnd: at + HOUR_MS };
    const ended = (await ask(getPerpsOrderHistory(window))).data.data.orders.find(isIt);
    return ended && { data: ended };
  },
} satisfies Pick<MoneyMove<SentOrder, PlacedPerpsOrder>, 'request' | 'lookUp'>;

const guardLabels = { takeProfit: 'money.perps_take_profit.label', stopLoss: 'money.perps_stop_loss.label' };

/** Sooner nobody cancels what they have just ordered, or closes its position. */
const IN_HAND_MS = 2000;
/** A position doesn't stay without its stop loss for longer than this because nobody says what became of its order. */
const LOOK_MS = 2000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The customer reads of their order alone, and nothing of a question that fails. */
const askQuietly = askThrough((request) => request.via!(request));

/** The next start of the app may count from an earlier date: a press in its future is none of this moment either. */
const mayBeOver = ({ opener }: SentGuard) =>
  opener !== undefined && Math.abs(steadyNow() - opener.pressedAt) >= IN_HAND_MS;

/** Closes a whole position, which no take profit or stop loss does for sure. */
const isClosing = ({ exec_inst, type }: PerpsOrder) =>
  Boolean(exec_inst?.includes(K_PERPS_EXEC_INST_CLOSE)) && !isTriggerOrder(type);

/** How the order has ended, if it has, by the history alone: the list of positions may still lack what was just filled. */
async function endOf({ opener, symbol, at }: SentGuard): Promise<'unfilled' | 'closed' | 'filled' | undefined> {
  const window = { limit: 100, symbol, timeStart: at - MINUTE_MS };
  const { orders } = (await askQuietly(getPerpsOrderHistory(window))).data.data;
  const order = orders.find((each) => each.client_order_id === opener?.clientOrderId);
  if (!order || isWaiting(order)) return undefined;
  if (whyNothingCame(order)) return 'unfilled';
  const filledAt = order.type === K_ORDER_TYPE_MARKET ? order.created_at : order.updated_at;
  const isClosed =
    filledAt !== undefined &&
    orders.some(
      (each) => isClosing(each) && each.status === K_PERPS_FILLED_ORDER_STATUS && each.created_at >= filledAt,
    );
  return isClosed ? 'closed' : 'filled';
}

/**
 * After a late answer the customer may have canceled the order, or closed its position and opened another one: what was to
 * guard it would close a part of that one day. Whatever isn't known to be over is guarded.
 */
async function isNeeded(sent: SentGuard): Promise<boolean> {
  if (!mayBeOver(sent)) return true;
  const end = await Promise.race([endOf(sent).catch(() => undefined), pause(LOOK_MS)]);
  return end !== 'unfilled' && end !== 'closed';
}

/** Looks more than once, as a position may be listed later than its order. */
async function isPositionThere({ symbol, side }: SentGuard): Promise<boolean> {
  for (let look = 1; ; look += 1) {
    const { positions } = (await askQuietly(getOpenPositions())).data.data;
    if (positions.some(({ size, ...each }) => each.symbol === symbol && (side === 'SELL' ? size > 0 : size < 0)))
      return true;
    if (look === 3) return false;
    await pause(1000);
  }
}

/** Whether a guard was refused only because there is nothing left to guard. In doubt the customer hears of it. */
async function isOver(sent: SentGuard): Promise<boolean> {
  if (!mayBeOver(sent)) return false;
  const end = await endOf(sent);
  return end === 'filled' ? !(await isPositionThere(sent)) : end !== undefined;
}

/** A take profit or a stop loss. */
export const perpsGuard: MoneyMove<SentGuard, PlacedPerpsOrder, boolean> = {
  name: 'perpsGuard',
  what: ({ guard, symbol: market }) => i18n.t(guardLabels[guard], { market }),
  // One that was found ended has done its work, or had no position left to guard.
  refusalIn: ({ data }) => (outcomeOf(data) === 'rejected' ? ORDER_REJECTED : undefined),
  ...placing,
  note: isNeeded,
  request: (sent, isWanted) => (isWanted ? placing.request(sent) : async () => ({ data: {} })),
};

/** Sends what guards the position, all at once; whatever isn't there afterwards is told by name. */
async function placeGuards({ guards, symbol }: SentFamily, send: SendMoney): Promise<MissingGuard[]> {
  const customer = sameCustomer();
  const missing = await Promise.all(
    guards.map(async (sent): Promise<MissingGuard[]> => {
      const outcome = await send(perpsGuard, sent);
      const { guard } = sent;
      if (outcome.is === 'done') return [];
      if (outcome.is === 'refused' && (await isOver(sent).catch(() => false))) return [];
      if (outcome.is === 'refused') return [{ guard, reason: explain(outcome.error) ?? '' }];
      return [{ guard, isUnknown: outcome.is === 'unknown' }];
    }),
  );
  if (missing.flat().length) void tellMissingGuards(symbol, missing.flat(), customer);
  return missing.flat();
}

/** So long after the press a customer still waits for the rest of it; later they may have closed the position. */
const GOES_ON_MS = 10 * MINUTE_MS;

export const perpsOrder: MoneyMove<SentFamily, PlacedPerpsOrder> = {
  name: 'perpsOrder',
  what: ({ side, symbol: market }) =>
    i18n.t(side === 'BUY' ? 'money.perps_long.label' : 'money.perps_short.label', { market }),
  success: ({ data }) => whatIsMissing(data) ?? '',
  // There is no position to guard then, and never will be.
  refusalIn: ({ data }) => whyNothingCame(data),
  ...placing,
  goOn: async (family, send) => {
    const now = useProStore.getState().timestamp.getAdjustedTimestamp();
    if (now - family.at < GOES_ON_MS) return placeGuards(family, send);
    if (family.guards.length) void tellMissingGuards(family.symbol, family.guards);
  },
};

const clicks = {
  market: { BUY: K_TRACKING_CLICK_MARKET_BUY_PERPS, SELL: K_TRACKING_CLICK_MARKET_SELL_PERPS },
  limit: { BUY: K_TRACKING_CLICK_LIMIT_BUY_PERPS, SELL: K_TRACKING_CLICK_LIMIT_SELL_PERPS },
};

/** An order as it was pressed. */
export type PressedOrder = { entry: PerpsEntry; estimate: Estimate; family: Family };

/** Reports the press, and after the exchange's answer the customer's first trade ever. */
function useReportOrder() {
  const { logEvent } = useTracking();
  const fetchTrades = useFetch(getPerpsTradeHistory);

  const reportFirstTrade = async (at: number) => {
    if (defaultKVStore.getBoolean(K_STORAGE_PERPS_FIRST_TRADE_KEY)) return;
    const since = dayjs(at).subtract(3, 'month').startOf('day');
    // An order that was filled at once has made trades already.
    const window = { limit: 50, timeStart: since.valueOf(), timeEnd: at - 1 };
    const { trades } = (await fetchTrades(window)).data.data;
    if (trades.every(({ fee_type }) => fee_type === 'Funding')) logEvent(K_TRACKING_FIRST_TRADE_PERPS);
    defaultKVStore.set(K_STORAGE_PERPS_FIRST_TRADE_KEY, true);
  };

  const reportPress = ({ entry, estimate, family }: PressedOrder, { side, symbol }: SentOrder) => {
    const isAtMarket = isMarketPriced(entry);
    const order = {
      amountSettlementAsset: estimate.wantedQuote.toFixed(),
      amountUnderlyingAsset: estimate.sizeBase.toFixed(),
      assetPrice: isAtMarket ? 'MARKET_PRICE' : estimate.price.toFixed(),
      currencyGroup: symbol,
      tpsl: Boolean(family.takeProfit ?? family.stopLoss),
    };
    logEvent(K_TRACKING_CLICK_TRADE_PERPS, { ...order, orderType: entry.type, side });
    if (isAtMarket) logEvent(clicks.market[side], { ...order, orderType: 'MARKET' });
    else if (entry.type === 'LIMIT') logEvent(clicks.limit[side], { ...order, orderType: 'LIMIT' });
  };
  return { reportPress, reportFirstTrade };
}

/** Each order with an id of its own, and with the one that joins them. */
function withIds({ order, takeProfit, stopLoss }: Family): SentFamily {
  const at = useProStore.getState().timestamp.getAdjustedTimestamp();
  const linkId = takeProfit || stopLoss ? randomUUID() : undefined;
  const own = () => ({ clientOrderId: randomUUID(), linkId, at });
  const ids = own();
  const opener = { clientOrderId: ids.clientOrderId, pressedAt: steadyNow() };
  const guardOf = (guard: Guard, sent: Family[Guard]) => (sent ? [{ ...sent, ...own(), guard, opener }] : []);
  return { ...order, ...ids, guards: [...guardOf('takeProfit', takeProfit), ...guardOf('stopLoss', stopLoss)] };
}

/**
 * Sends one order for one press, then what guards its position, and tells what has become of them. `onMoved`: the order is
 * placed, or may be; the form begins anew, so that the same isn't sent again unseen.
 */
export function usePlacePerpsOrder({ onMoved }: { onMoved: () => void }) {
  const refreshSoon = useRefreshSoon();
  const { reportPress, reportFirstTrade } = useReportOrder();
  const pressed = useRef<PressedOrder>(undefined);
  const { press, isBusy } = useMoneySteps(
    async (send, sent: SentFamily): Promise<MoneyOutcome<PlacedPerpsOrder & { isUnguarded?: boolean }>> => {
      reportPress(pressed.current!, sent);
      const outcome = await send(perpsOrder, sent);
      if (outcome.is !== 'done') return outcome;
      const missing = await placeGuards(sent, send);
      return { ...outcome, data: { ...outcome.data, isUnguarded: missing.length > 0 } };
    },
    {
      onMoved,
      onDone: ({ at }) => {
        // Asked again after the next order, if this one gets no answer.
        void reportFirstTrade(at).catch(() => {});
        refreshSoon();
      },
    },
  );

  const place = async (order: PressedOrder) => {
    pressed.current = order;
    const outcome = await press(withIds(order.family));
    if (outcome.is === 'done') {
      const { data, isUnguarded } = outcome.data;
      // What doesn't guard it is told in a sheet.
      if (!isUnguarded || whatIsMissing(data)) tellPlaced(data);
    } else if (outcome.is === 'refused') {
      SnackbarService.show({ type: 'danger', description: explain(outcome.error) ?? '' });
    }
  };
  return { place, isBusy };
}
