import {
  getOpenPositions,
  getPerpsOpenOrders,
  getPerpsOrderHistory,
  K_PERPS_EXEC_INST_CLOSE,
  K_PERPS_FILLED_ORDER_STATUS,
  K_TRACKING_CLICK_LIMIT_CLOSE_PERPS,
  K_TRACKING_CLICK_MARKET_CLOSE_PERPS,
  outcomeOf,
  type PerpsOrder,
  type PlacedPerpsOrder,
  ProPopupService,
  postClosePosition,
  useProStore,
  whyNothingCame,
} from 'modules/pro/core/public';
import i18n from 'packages/i18n';
import { explain, type MoneyMove, type MoneyOutcome, useMoneyRequest } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useRefreshSoon } from '../orders/useRefreshSoon';

type Closing = {
  symbol: string;
  /** In plain decimals; without one it closes at whatever price there is. */
  price?: string;
  /** The exchange's time of the press, from which on its order can be found. */
  at: number;
};

/** After a lost answer the position was found gone, however that has come about. */
const GONE: PlacedPerpsOrder = { data: { status: K_PERPS_FILLED_ORDER_STATUS } };

const nameOf = ({ symbol }: Pick<Closing, 'symbol'>) => `position ${symbol}`;

const whatIsLeft = (order: PlacedPerpsOrder['data']) =>
  outcomeOf(order) === 'partlyFilled' ? i18n.t('pro.futures.position_closed.partly') : undefined;

/** It only ever makes a position smaller, so one that is sent twice finds nothing left to do: no device has to remember it. */
const perpsClose: MoneyMove<Closing, PlacedPerpsOrder> = {
  ends: nameOf,
  what: ({ symbol: market }) => i18n.t('money.perps_close.label', { market }),
  success: ({ data }) => whatIsLeft(data) ?? '',
  refusalIn: ({ data }) => whyNothingCame(data),
  request: ({ symbol, price }) => postClosePosition({ symbol, price }),
  lookUp: async ({ symbol, price, at }, ask) => {
    const isIt = ({ created_at, exec_inst, type }: PerpsOrder) =>
      created_at >= at &&
      Boolean(exec_inst?.includes(K_PERPS_EXEC_INST_CLOSE)) &&
      type === (price === undefined ? 'MARKET' : 'LIMIT');
    const window = { limit: 100, symbol, timeStart: at };
    const lists = await Promise.all([ask(getPerpsOpenOrders(window)), ask(getPerpsOrderHistory(window))]);
    const order = lists.flatMap(({ data }) => data.data.orders).find(isIt);
    if (order) return { data: order };
    const { positions } = (await ask(getOpenPositions())).data.data;
    return positions.some((position) => position.symbol === symbol && position.size !== 0) ? undefined : GONE;
  },
};

/** What has come of closing: the position is gone, an order for it waits, or it is still there. */
type Result = 'closed' | 'waiting' | 'open';

function tellResult({ data }: PlacedPerpsOrder, isAtMarket: boolean): Result {
  const outcome = outcomeOf(data);
  const left = whatIsLeft(data);
  if (left) {
    // Its sheet stays open then.
    ProPopupService.show({ text: left, iconType: 'warning', withPortal: true });
    return 'open';
  }
  if (!isAtMarket && outcome !== 'filled') return 'waiting';
  ProPopupService.show({ text: i18n.t('pro.futures.position_closed.success'), iconType: 'check' });
  return 'closed';
}

/** Closes a whole position, at a price or at whatever there is, and tells what has become of it. */
export function useClosePosition(symbol: string) {
  const { logEvent } = useTracking();
  const refreshSoon = useRefreshSoon();
  const { press, isBusy } = useMoneyRequest(perpsClose, {
    isRepeatable: true,
    ends: [nameOf({ symbol })],
    onDone: refreshSoon,
  });
  const close = async (price?: string): Promise<Result | Exclude<MoneyOutcome<unknown>['is'], 'done'>> => {
    const isAtMarket = price === undefined;
    logEvent(isAtMarket ? K_TRACKING_CLICK_MARKET_CLOSE_PERPS : K_TRACKING_CLICK_LIMIT_CLOSE_PERPS);
    const at = useProStore.getState().timestamp.getAdjustedTimestamp();
    const outcome = await press({ symbol, price, at });
    if (outcome.is === 'refused') {
      SnackbarService.show({ type: 'danger', description: explain(outcome.error) ?? '' });
    }
    return outcome.is === 'done' ? tellResult(outcome.data, isAtMarket) : outcome.is;
  };
  return { close, isBusy };
}
