/*
 * Brings futures data into the perps store from two sides: a query gives the first answer, and a
 * websocket channel brings what changes after it. Tickers go into the store straight from both.
 * For the customer's own orders, positions and margins, `useOwnChannel` hands each message to
 * `useLiveAnswer` along with the key of the query, and an effect in each hook copies the query's
 * data into the store. Those channels need the private id that the log-in of the futures stream
 * puts in the store.
 */
import { useQueryClient } from '@tanstack/react-query';
import { RetailQueryKeys } from 'packages/network';
import { type Form, type Formed, maybe } from 'packages/network/form';
import { usePoll } from 'packages/network/query/usePoll';
import { useEffect } from 'react';
import { useQueryGetMargins } from '../balances/queries';
import { type PerpsPositionRow, type PerpsTickerRow, perpsPosition, perpsTickers } from '../futures/api';
import {
  K_LIMIT_OPEN_ORDER,
  K_PERPS_OPEN_ORDERS_QUERY_KEY,
  K_PERPS_OPEN_POSITIONS_QUERY_KEY,
  K_PERPS_POSITIONS_QUERY_KEY,
} from '../futures/constants';
import { mergePerpsOrders, type PerpsOrder, perpsOrder } from '../futures/openOrders';
import { openPositionsIn, readPosition } from '../futures/positions';
import {
  useQueryOpenPositions,
  useQueryPerpsOpenOrders,
  useQueryPerpsPositions,
  useQueryPerpsTickers,
} from '../futures/queries';
import { marginRow } from '../logic/aggregatePerpsWalletBalances';
import { usePerpsStore } from '../stores/usePerpsStore';
import { readPerpsTicker } from './markets';
import { useLiveAnswer } from './useLiveAnswer';
import { useWebsocketChannel, useWebsocketChannelPerps } from './useWebsocketChannel';

const keepTickers = (rows: PerpsTickerRow[]) => usePerpsStore.getState().market.setMarket(rows.map(readPerpsTicker));

/** The prices of all futures markets; without `isFocused` they stand still. */
export function useWebsocketPerpsMarketList({ isFocused = true }: { isFocused?: boolean } = {}): void {
  const { data } = useQueryPerpsTickers();
  useEffect(() => {
    if (data) keepTickers(data);
  }, [data]);
  // `isFocused` governs the channel alone: an answer of the query above is written to the store
  // either way.
  useWebsocketChannel({
    channelName: 'perps.tickers',
    form: { tickers: perpsTickers },
    enabled: isFocused,
    // A batch becomes one write to the store: two messages with three and two tickers make one
    // call with five rows, in the order in which they came.
    onMessages: (messages) => keepTickers(messages.flatMap(({ data }) => data.tickers)),
  });
}

/**
 * What `useLiveAnswer` takes, save for `isOpen`, which `useOwnChannel` works out itself. `F` ties
 * the form of the channel to the news that `change` receives.
 */
type OwnChannel<F, Answer> = Omit<Parameters<typeof useLiveAnswer<Answer, Formed<F>>>[0], 'isOpen'> & {
  name: string;
  form: F;
  throttleTimeMs?: number;
};

/** How often the exchange is asked while it tells nothing by itself: whoever nears liquidation has to hear of it. */
const POLL_MS = 5000;

/** One of the customer's own channels, which keeps up to date what an answer began. */
function useOwnChannel<const F extends Form, Answer>({ name, form, throttleTimeMs, ...answer }: OwnChannel<F, Answer>) {
  const { isLoggedInPerps, isWsAuthorized, privateId } = usePerpsStore(({ auth }) => auth);
  // The id is part of the channel's name, so both are needed. The log-in sets the id before the
  // authorization, and closing takes the authorization away first: in between, the channel counts
  // as closed.
  const isOpen = isWsAuthorized && Boolean(privateId);
  const queryClient = useQueryClient();
  const refresh = () => queryClient.invalidateQueries({ queryKey: answer.queryKey });
  // The interval is `false` for whoever isn't logged in, and again once the channel is open, so
  // polling fills just the gap between log-in and authorization or after a lost line.
  usePoll(refresh, isLoggedInPerps && !isOpen && POLL_MS);
  const onMessages = useLiveAnswer<Answer, Formed<F>>({ ...answer, isOpen });
  useWebsocketChannelPerps({ channelName: `${privateId}:${name}`, form, enabled: isOpen, throttleTimeMs, onMessages });
}

const openOrders = { limit: K_LIMIT_OPEN_ORDER };

export function useWebsocketPerpsOpenOrders(): void {
  const { data } = useQueryPerpsOpenOrders(openOrders);
  useOwnChannel({
    name: 'user.orders',
    form: { orders: [perpsOrder] },
    throttleTimeMs: 0,
    queryKey: [K_PERPS_OPEN_ORDERS_QUERY_KEY, openOrders],
    // A message is merged into the orders known so far. Before the first answer there is nothing
    // to merge into, and the result is `undefined` rather than a list that holds the news alone.
    change: (news, orders: PerpsOrder[] | undefined) => orders && mergePerpsOrders(orders, news.orders),
  });
  useEffect(() => {
    if (data) usePerpsStore.getState().openOrders.setOpenOrders(data);
  }, [data]);
}

const bySymbol = (one: PerpsPositionRow, other: PerpsPositionRow) => (one.symbol < other.symbol ? -1 : 1);

/** Each message holds all positions: none in it means that there are none. */
const allPositions = {
  form: { positions: maybe([perpsPosition]) },
  change: ({ positions }: { positions: PerpsPositionRow[] }) => positions,
  isWhole: true,
};

export function useWebsocketPerpsOpenPositions(): void {
  const { data } = useQueryOpenPositions();
  useOwnChannel({ name: 'user.open-position', queryKey: [K_PERPS_OPEN_POSITIONS_QUERY_KEY], ...allPositions });
  useEffect(() => {
    if (data) usePerpsStore.getState().openPositions.setOpenPositions(openPositionsIn(data));
  }, [data]);
}

export function useWebsocketPerpsPositions(): void {
  const { data } = useQueryPerpsPositions();
  useOwnChannel({ name: 'user.position', queryKey: [K_PERPS_POSITIONS_QUERY_KEY], ...allPositions });
  useEffect(() => {
    // An empty list passes this check and clears the positions in the store; a missing answer
    // leaves them as they are.
    if (!data) return;
    // `sort` works in place, so it gets a copy: the array itself belongs to the query's cache.
    const positions = [...data].sort(bySymbol).map((row) => ({ ...readPosition(row), isOpen: row.is_open }));
    usePerpsStore.getState().positions.setPositions(positions);
  }, [data]);
}

/** What the customer has in the futures wallet. */
export function useWebsocketPerpsMargins(): void {
  const { data } = useQueryGetMargins();
  useOwnChannel({
    name: 'user.margin',
    form: { margins: maybe([marginRow]) },
    queryKey: [RetailQueryKeys.K_PERPS_GET_MARGINS_QUERY_KEY],
    change: ({ margins }) => margins,
    isWhole: true,
  });
  const isKept = usePerpsStore(({ wallet }) => wallet.hasAssetsLoaded);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a log-out empties the store, also when the margins stay the same
  useEffect(() => {
    if (data) usePerpsStore.getState().wallet.setPerpsWallet(data);
  }, [data, isKept]);
}
