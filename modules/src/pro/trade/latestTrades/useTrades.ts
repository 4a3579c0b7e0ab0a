import { spotStream, useLiveAnswer, useWebsocketChannel } from 'modules/pro/core/live/public';
import { publicRequest, useFetch } from 'modules/pro/core/public';
import { type QueryState, useQuery } from 'packages/network';
import { type Formed, maybe, number, oneOf, type Reader, text } from 'packages/network/form';
import { kindOfMarket } from '../page/kindOfMarket';

const side: Reader<'BUY' | 'SELL'> = (value) => oneOf('BUY', 'SELL')(text(value)?.toUpperCase());
const row = { price: number, size: number, side, symbol: text, timestamp: maybe(number) };

/** What somebody paid on a market. It is shown, and never counted as money, so plain numbers do. */
export type PublicTrade = { amount: number; datetime?: Date; price: number; side: 'BUY' | 'SELL'; symbol: string };

const readTrade = ({ size, timestamp, ...trade }: Formed<typeof row>): PublicTrade => ({
  ...trade,
  amount: size,
  datetime: timestamp === undefined ? undefined : new Date(timestamp),
});

/** As many as the tallest window has room for. */
const MOST = 100;

const timeOf = ({ datetime }: PublicTrade) => Number(datetime ?? 0);
const isSame = (one: PublicTrade, other: PublicTrade) =>
  timeOf(one) === timeOf(other) && one.price === other.price && one.amount === other.amount;

/** The first answer and the stream may both tell of a trade. */
const join = (trades: PublicTrade[], news: PublicTrade[]): PublicTrade[] =>
  [...news.filter((trade) => !trades.some((known) => isSame(known, trade))), ...trades]
    .sort((one, other) => timeOf(other) - timeOf(one))
    .slice(0, MOST);

const sources = {
  spot: { url: '/v1/public/get-trades', channel: 'trades' },
  // Without being told so they begin with the oldest.
  futures: { url: '/perps/v1/public/get-trades', channel: 'perps.trade', params: { reverse: true } },
};

const getTrades = (symbol: string) => {
  const { url, params }: { url: string; params?: object } = sources[kindOfMarket(symbol)];
  return publicRequest({
    method: 'get',
    url,
    params: { ...params, symbol },
    answer: { trades: [row] },
    showSnackbarOnError: false,
  });
};

const keyOf = (symbol: string) => ['pro_get_trades', symbol];

/** The latest trades of everybody on a market, spot or futures, newest first. `useTradesFeed` keeps them up to date. */
export function useTrades(symbol: string): QueryState<PublicTrade[]> {
  const fetch = useFetch(getTrades);
  return useQuery({
    queryKey: keyOf(symbol),
    queryFn: async () => (await fetch(symbol)).data.data.trades.slice(0, MOST).map(readTrade),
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
  useWebsocketChannel({
    channelName: `${sources[kindOfMarket(symbol)].channel}.${symbol}`,
    form: { trades: [row] },
    throttleTimeMs: 250,
    onMessages,
  });
}
