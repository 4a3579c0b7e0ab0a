import { spotStream, useLiveAnswer, useWebsocketChannel } from 'modules/pro/core/live/public';
import {
  generateOrderBook,
  type OrderbookRow,
  type OrderbookSnapshot,
  publicRequest,
  useFetch,
} from 'modules/pro/core/public';
import { type QueryState, useQuery } from 'packages/network';
import { number, type Reader, readerOf } from 'packages/network/form';
import { K_ORDERBOOK_MAX_DEPTH } from '../constants';

const row: Reader<OrderbookRow> = (value) => {
  const numbers = readerOf([number])(value);
  return numbers?.length === 3 ? (numbers as OrderbookRow) : undefined;
};
const sides = { asks: [row], bids: [row] };

const getBook = (symbol: string) =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-book',
    params: { depth: K_ORDERBOOK_MAX_DEPTH, symbol },
    answer: sides,
    showSnackbarOnError: false,
  });

const keyOf = (symbol: string) => ['pro_orderbook', symbol];

/** What is offered on a market. `useOrderbookFeed` keeps it up to date. */
export function useOrderbook(symbol: string): QueryState<OrderbookSnapshot> {
  const fetch = useFetch(getBook);
  return useQuery({
    queryKey: keyOf(symbol),
    queryFn: async () => {
      const { asks, bids } = (await fetch(symbol)).data.data;
      return generateOrderBook(asks, bids);
    },
    staleTime: 0,
    // Prices that nobody keeps up to date must not stand there when the market is opened again.
    gcTime: 0,
  });
}

/** It stands once beside what shows the book. */
export function useOrderbookFeed(symbol: string): void {
  const onMessages = useLiveAnswer({
    queryKey: keyOf(symbol),
    isOpen: !spotStream.useIsDown(),
    isWhole: true,
    change: ({ asks, bids }: { asks: OrderbookRow[]; bids: OrderbookRow[] }) => generateOrderBook(asks, bids),
  });
  useWebsocketChannel({
    channelName: `aggrbook.snapshot.${K_ORDERBOOK_MAX_DEPTH}.${symbol}`,
    form: sides,
    throttleTimeMs: 250,
    // Only the last one is left to be seen.
    onMessages: (messages) => onMessages(messages.slice(-1)),
  });
}
