import { RetailQueryKeys, useLoneQuery } from 'packages/network';
import { useSettled } from 'packages/utils/useSettled';
import { quoteSwap, type SwapQuoteRequest, type SwapQuotes } from './quotes';

const QUIET_MS = 800;
const RENEWAL_MS = 10_000;
/** A device that has slept shows an old price until the next one is there. */
const OLDEST_MS = 2 * RENEWAL_MS;

/** All that a price depends on, as texts: prices of the tokens themselves change all the time. */
const inputsOf = ({ blockchain, inToken, outToken, ...texts }: SwapQuoteRequest) =>
  JSON.stringify([blockchain.id, inToken.id, outToken.id, texts]);

/**
 * Keeps the price of a swap up to date while somebody looks at it: asks once its inputs have rested for a moment, and then
 * again and again until a request fails. `quotes` are always those of the inputs given; there are none for older ones.
 */
export function useSwapQuote(wanted?: SwapQuoteRequest) {
  const inputs = wanted ? inputsOf(wanted) : '';
  const isSettled = useSettled(inputs, QUIET_MS) === inputs;
  const { data, dataUpdatedAt, isFetching, isError, error, refetch } = useLoneQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SWAP_QUOTE_QUERY_KEY, inputs],
    queryFn: async (): Promise<SwapQuotes | null> => (await quoteSwap(wanted!)) ?? null,
    enabled: inputs !== '' && isSettled,
    refetchInterval: ({ state }) => state.status === 'success' && RENEWAL_MS,
    staleTime: 0,
    gcTime: 0,
  });
  const quotes = data ?? undefined;
  const isWaiting = inputs !== '' && (!isSettled || isFetching);
  return {
    quotes,
    isFetching: isWaiting,
    isError,
    error,
    refetch,
    /** The quotes, if they can be agreed to at this moment; otherwise newer ones are on their way. */
    take: () => {
      if (!quotes || isWaiting || isError) return undefined;
      if (Date.now() - dataUpdatedAt < OLDEST_MS) return quotes;
      void refetch();
      return undefined;
    },
  };
}
