import { spotStream, useLiveAnswer, useWebsocketChannel } from 'modules/pro/core/live/public';
import { publicRequest, useFetch } from 'modules/pro/core/public';
import { type QueryState, useQuery } from 'packages/network';
import { type Formed, number, oneOf, text } from 'packages/network/form';

const row = { price: number, size: number, side: oneOf('BUY', 'SELL'), symbol: text, timestamp: number };

/** What somebody paid on a market. It is shown, and never counted as money, so plain numbers do. */
export type PublicTrade = { amount: number; datetime: Date; price: number; side: 'BUY' | 'SELL'; symbol: string };

const readTrade = ({ size, timestamp, ...trade }: Formed<typeof row>): PublicTrade => ({
  ...trade,
  amount: size,
  datetime: new Date(timestamp),
});

/** More than any page shows. */
const MOST = 200;

const isSame = (one: PublicTrade, other: PublicTrade) =>
  Number(one.datetime) === Number(other.datetime) && one.price === other.price && one.amount === other.amount;

/** The first answer and the stream may both tell of a trade. */
const join = (trades: PublicTrade[], news: PublicTrade[]): PublicTrade[] =>
  [...news.filter((trade) => !trades.some((known) => isSame(known, trade))), ...trades]
    .sort((one, other) => Number(other.datetime) - Number(one.datetime))
    .slice(0, MOST);

const getTrades = (symbol: string) =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-trades',
    params: { symbol },
    answer: { trades: [row] },
    showSnackbarOnError: false,
  });

const keyOf = (symbol: string) => ['pro_get_trades', symbol];

/** The latest trades of everybody on a market, newest first. `useTradesFeed` keeps them up to date. */
export function useTrades(symbol: string): QueryState<PublicTrade[]> {
  const fetch = useFetch(getTrades);
  return useQuery({
    queryKey: keyOf(symbol),
    queryFn: async () => (await fetch(symbol)).data.data.trades.map(readTrade),
    staleTime: 0,
    gcTime: 0,
  });
}

/** It stands once beside what shows the trades. */
export function useTradesFeed(symbol: string): void {
  const onMessages = useLiveAnswer({
    queryKey: keyOf(symbol),
    isOpen: !spotStream.useIsDown(),
    change: (news: { trades: Formed<typeof row>[] }, trades: PublicTrade[] | undefined) =>
      trades && join(trades, news.trades.map(readTrade)),
  });
  useWebsocketChannel({ channelName: `trades.${symbol}`, form: { trades: [row] }, throttleTimeMs: 250, onMessages });
}
