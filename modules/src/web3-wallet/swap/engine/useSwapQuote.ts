import { explain, isAnswerLost, RetailQueryKeys, useLoneQuery } from 'packages/network';
import { useSettled } from 'packages/utils/useSettled';
import type { SwapFeeTotal } from './fees';
import { getSwapFee, quoteSwap, type SwapQuoteRequest, type SwapQuotes } from './quotes';

const QUIET_MS = 800;
const RENEWAL_MS = 10_000;
/** A device that has slept shows an old price until the next one is there. */
const OLDEST_MS = 2 * RENEWAL_MS;

export type HeldQuotes = { quotes: SwapQuotes; fee: SwapFeeTotal };

/** All that a price depends on, as texts: prices of the tokens themselves change all the time. */
const inputsOf = ({ blockchain, inToken, outToken, ...texts }: SwapQuoteRequest) =>
  JSON.stringify([blockchain.id, inToken.id, outToken.id, texts]);

async function ask(wanted: SwapQuoteRequest): Promise<HeldQuotes | null> {
  const quotes = await quoteSwap(wanted);
  return quotes ? { quotes, fee: await getSwapFee(quotes) } : null;
}

/**
 * Keeps the price of a swap up to date while somebody looks at it: asks once its inputs have rested for a moment, and then
 * again and again. What it gives is always that of the inputs given, and never that of older ones.
 */
export function useSwapQuote(wanted?: SwapQuoteRequest) {
  const inputs = wanted ? inputsOf(wanted) : '';
  const isSettled = useSettled(inputs, QUIET_MS) === inputs;
  const { data, dataUpdatedAt, isFetching, isError, error, refetch } = useLoneQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SWAP_QUOTE_QUERY_KEY, inputs],
    queryFn: () => ask(wanted!),
    enabled: inputs !== '' && isSettled,
    // After a failure too: the line may be back.
    refetchInterval: RENEWAL_MS,
    staleTime: 0,
    gcTime: 0,
  });
  const isWaiting = inputs !== '' && (!isSettled || isFetching);
  /** The quote that the customer can agree to. */
  const held = isWaiting || isError ? undefined : (data ?? undefined);
  return {
    /** The last quote, to be read while a newer one is on its way. */
    shown: data ?? undefined,
    held,
    /** When `shown` was the price. */
    at: dataUpdatedAt,
    isFetching: isWaiting,
    isError,
    /** The exchange's own no, such as to tokens that nobody trades; a lost answer has no words. */
    refusal: isError && !isAnswerLost(error) ? explain(error) : undefined,
    refetch,
    /** For a press: what is held, unless it has grown old. Then the customer sees a newer one first. */
    take: () => {
      if (!held || Math.abs(Date.now() - dataUpdatedAt) < OLDEST_MS) return held;
      void refetch();
      return undefined;
    },
  };
}
