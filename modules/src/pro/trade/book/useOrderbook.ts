import { type QueryClient, useQueryClient } from '@tanstack/react-query';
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
import { usePoll } from 'packages/network/query/usePoll';
import { K_ORDERBOOK_MAX_DEPTH } from '../constants';
import { kindOfMarket } from '../page/kindOfMarket';

const row: Reader<OrderbookRow> = (value) => {
  const numbers = readerOf([number])(value);
  return numbers?.length === 3 ? (numbers as OrderbookRow) : undefined;
};
const sides = { asks: [row], bids: [row] };

const sources = {
  spot: { url: '/v1/public/get-book', channel: 'aggrbook.snapshot' },
  futures: { url: '/perps/v1/public/get-book', channel: 'perps.orderbook.snapshot' },
};

const getBook = (symbol: string) =>
  publicRequest({
    method: 'get',
    url: sources[kindOfMarket(symbol)].url,
    params: { depth: K_ORDERBOOK_MAX_DEPTH, symbol },
    answer: sides,
    showSnackbarOnError: false,
  });

/** How often the book is asked for while its stream is down: nobody may order by prices that are gone. */
const POLL_MS = 3000;

const keyOf = (symbol: string) => ['pro_orderbook', symbol];

/** What is offered on a market, spot or futures. `useOrderbookFeed` keeps it up to date. */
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

/** The book as it stands at this moment, for a press that goes by it. */
export const readOrderbook = (client: QueryClient, symbol: string) =>
  client.getQueryData<OrderbookSnapshot>(keyOf(symbol));

/** It stands once beside what shows the book. */
export function useOrderbookFeed(symbol: string): void {
  const queryClient = useQueryClient();
  const isDown = spotStream.useIsDown();
  usePoll(() => queryClient.invalidateQueries({ queryKey: keyOf(symbol) }), isDown && POLL_MS);
  const onMessages = useLiveAnswer({
    queryKey: keyOf(symbol),
    isOpen: !isDown,
    isWhole: true,
    change: ({ asks, bids }: { asks: OrderbookRow[]; bids: OrderbookRow[] }) => generateOrderBook(asks, bids),
  });
  useWebsocketChannel({
    channelName: `${sources[kindOfMarket(symbol)].channel}.${K_ORDERBOOK_MAX_DEPTH}.${symbol}`,
    form: sides,
    throttleTimeMs: 250,
    // Only the last one is left to be seen.
    onMessages: (messages) => onMessages(messages.slice(-1)),
  });
}
