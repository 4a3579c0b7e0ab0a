/*
 * Turns the order in the form into a request, sends it as a money move, and tells the customer and
 * the tracking what came of it. A press stamps the order with a fresh id and the exchange's time;
 * the id finds the order again in the lists of open and ended orders, and the time limits how much
 * history is searched. The order as it was pressed is kept in a ref, because the report needs
 * figures that the request doesn't carry.
 */
import dayjs from 'dayjs';
import {
  K_STORAGE_FIRST_TRADE_KEY,
  K_TRACKING_CLICK_PRO_FIRST_TRADE_PRO,
  K_TRACKING_CLICK_PRO_LIMIT_BUY_BUTTON,
  K_TRACKING_CLICK_PRO_LIMIT_SELL_BUTTON,
  K_TRACKING_CLICK_PRO_MARKET_BUY_BUTTON,
  K_TRACKING_CLICK_PRO_MARKET_SELL_BUTTON,
  K_TRACKING_CLICK_PRO_TRADE,
  ProPopupService,
  tellPlaced,
  useFetch,
  useProStore,
  whatIsMissing,
  whyNothingCame,
} from 'modules/pro/core/public';
import i18n from 'packages/i18n';
import { explain, type MoneyMove, useMoneyRequest } from 'packages/network';
import { randomUUID } from 'packages/platform/random';
import { defaultKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useRef } from 'react';
import {
  getOpenOrders,
  getOrderHistory,
  getTradeHistory,
  type PlacedOrder,
  postOrder,
  type WantedOrder,
} from '../orders/api';
import { assetsOf } from '../page/useTradeSymbols';
import type { OrderEntry, ReadOrder } from './entry';

/** With the exchange's time of the press, from which on the order can be found. */
type SentOrder = WantedOrder & { at: number };

/**
 * Searched on either side of the press when an ended order is looked up.
 */
const HOUR_MS = 3_600_000;

export const proOrder: MoneyMove<SentOrder, PlacedOrder> = {
  name: 'proOrder',
  // The label names the coin, not the pair: an order for BTC-IDR speaks of the base asset alone.
  what: ({ side, symbol }) =>
    i18n.t(side === 'BUY' ? 'money.pro_buy.label' : 'money.pro_sell.label', { currency: assetsOf(symbol).base }),
  success: ({ data }) => whatIsMissing(data) ?? '',
  refusalIn: ({ data }) => whyNothingCame(data),
  // The time serves the look-up and the report only, so it is taken off before the order is sent.
  request: ({ at: _, ...order }) => postOrder(order),
  // Open orders come first; one that was filled or ended at once is no longer there and is sought
  // in the history. Undefined means that neither list holds the id.
  lookUp: async ({ clientOrderId, symbol, at }, ask) => {
    const isIt = (order: { client_order_id?: string }) => order.client_order_id === clientOrderId;
    const open = (await ask(getOpenOrders())).data.data.orders.find(isIt);
    if (open) return { data: open };
    const window = { page_size: 100, symbol, t_start: at - HOUR_MS, t_end: at + HOUR_MS };
    const ended = (await ask(getOrderHistory(window))).data.data.orders.find(isIt);
    return ended && { data: ended };
  },
  list: () => ({ name: 'OrderScreen' }),
};

const events = {
  LIMIT: { BUY: K_TRACKING_CLICK_PRO_LIMIT_BUY_BUTTON, SELL: K_TRACKING_CLICK_PRO_LIMIT_SELL_BUTTON },
  MARKET: { BUY: K_TRACKING_CLICK_PRO_MARKET_BUY_BUTTON, SELL: K_TRACKING_CLICK_PRO_MARKET_SELL_BUTTON },
};

/** Reports an order that the exchange has answered, and the customer's first trade ever. */
function useReportOrder(source?: string) {
  const { logEvent } = useTracking();
  const fetchTrades = useFetch(getTradeHistory);

  const reportFirstTrade = async (at: number) => {
    // Once the flag is stored, later orders cost no request for trades.
    if (defaultKVStore.getBoolean(K_STORAGE_FIRST_TRADE_KEY)) return;
    // An order that was filled at once has made trades already.
    const window = { page_size: 50, symbol: '', t_start: dayjs(at).subtract(3, 'month').valueOf(), t_end: at - 1 };
    // The window ends a millisecond before the press, so trades of this very order don't count as
    // earlier ones. The flag is set only after an answer: if the request throws, it stays unset.
    const { trades } = (await fetchTrades(window)).data.data;
    if (trades.length === 0) logEvent(K_TRACKING_CLICK_PRO_FIRST_TRADE_PRO, { source });
    defaultKVStore.set(K_STORAGE_FIRST_TRADE_KEY, true);
  };

  return ({ side, type, price, amount, value }: ReadOrder, { symbol, at }: SentOrder) => {
    // A market order can still carry a price from when it was a limit order, so the price is
    // reported only for LIMIT.
    const order = {
      amountAsset: amount.toFixed(),
      amountIDR: value.toFixed(),
      assetPrice: type === 'LIMIT' ? price.toFixed() : 'MARKET PRICE',
      currencyGroup: assetsOf(symbol).base,
      orderType: type,
      tabPage: useProStore.getState().trades.activeTabPage,
      source,
    };
    logEvent(K_TRACKING_CLICK_PRO_TRADE, { ...order, side });
    logEvent(events[type][side], order);
    // Asked again after the next order, if this one gets no answer.
    void reportFirstTrade(at).catch(() => {});
  };
}

type Options = {
  symbol: string;
  source?: string;
  /** The order is placed, or may be: the form begins anew, so that the same isn't sent again unseen. */
  onMoved: () => void;
};

/** Sends one order for one press, and tells what has become of it. */
export function usePlaceOrder({ symbol, source, onMoved }: Options) {
  const report = useReportOrder(source);
  // Holds the latest press for onDone, which is handed the sent request but not the order's value.
  const pressed = useRef<ReadOrder>(undefined);
  const { press, isBusy } = useMoneyRequest(proOrder, {
    onMoved,
    onDone: (sent) => report(pressed.current!, sent),
  });

  const place = async (order: ReadOrder, { timeInForce, isPostOnly }: OrderEntry) => {
    const { side, type } = order;
    const amount = order.amount.toFixed();
    // Taken once, so that the look-up and the first-trade window start from the same moment.
    const at = useProStore.getState().timestamp.getAdjustedTimestamp();
    const common = { clientOrderId: randomUUID(), symbol, side, at };
    // A market buy names money and a market sell names coins: a total of 1500000 is sent as
    // notional '1500000', without a size.
    const sent: SentOrder =
      type === 'LIMIT'
        ? { ...common, type, price: order.price.toFixed(), size: amount, timeInForce, isPostOnly }
        : { ...common, type, ...(side === 'BUY' ? { notional: order.value.toFixed() } : { size: amount }) };
    // Must come before the press, since onDone reads it while the press is still being awaited.
    pressed.current = order;
    const outcome = await press(sent);
    // An outcome that is neither done nor refused shows nothing from here.
    if (outcome.is === 'done') {
      tellPlaced(outcome.data.data);
    } else if (outcome.is === 'refused') {
      // An order that has arrived was refused by the market, with status 200.
      if (outcome.error.response?.status === 200) {
        ProPopupService.show({ text: outcome.error.message, iconType: 'warning' });
        // The exchange did answer, so the order is reported as a placed one is; onDone doesn't
        // cover a refusal.
        report(order, sent);
      } else {
        // Other refusals, also those without a response, are explained in a snackbar and not
        // reported.
        SnackbarService.show({ type: 'danger', description: explain(outcome.error) ?? '' });
      }
    }
  };
  return { place, isBusy };
}
