import { getDocumentOnce } from 'modules/shared/documents/documents';
import { useDocumentData } from 'modules/shared/documents/useDocumentData';
import { useIsFirestoreEnabled } from 'modules/shared/documents/useIsFirestoreEnabled';
import { type QueryState, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { readDecimalText } from 'packages/utils/readAmount';
import { getTradingPrice, type PriceDocument } from './api';

const { TRADING_ESTIMATION_TRADING_PRICE_ONCE_QUERY_KEY, TRADING_ESTIMATION_TRADING_PRICE_QUERY_KEY } = RetailQueryKeys;

const COLLECTION = 'price-estimations';
const documentOf = (currencyGroup: string) => `${currencyGroup.toUpperCase()}-IDR`;

/** Rupiah for one coin, as decimal text: what a customer pays, and what they get. */
export type EstimatedTradingPrice = { buyPrice: string; sellPrice: string };

/** Nothing where a price is missing: 0 is none. */
function readPrices({ buyPrice, sellPrice }: PriceDocument = {}): EstimatedTradingPrice | undefined {
  const [buy, sell] = [readDecimalText(buyPrice), readDecimalText(sellPrice)];
  return buy?.gt(0) && sell?.gt(0) ? { buyPrice: buy.toFixed(), sellPrice: sell.toFixed() } : undefined;
}

function useAskForPrice(currencyGroup: string) {
  const fetch = useFetch(getTradingPrice);
  return async () => {
    const { price, refresh_rate_seconds } = (await fetch(currencyGroup.toUpperCase())).data.data;
    const prices = readPrices({ buyPrice: price?.buy, sellPrice: price?.sell });
    if (!prices) throw new Error(`No price of ${currencyGroup}`);
    return { prices, refresh_rate_seconds };
  };
}

/**
 * What a coin costs and brings right now, for as long as the screen is in sight. The realtime document tells it; the
 * exchange is asked again and again where documents are off, and while there is none.
 */
export function useQueryEstimationTradingPrice({
  currencyGroup,
}: {
  currencyGroup: string;
}): QueryState<EstimatedTradingPrice> {
  const isRealtime = useIsFirestoreEnabled();
  const [fields, isAwaited] = useDocumentData<PriceDocument>(
    isRealtime && `${COLLECTION}/${documentOf(currencyGroup)}`,
  );
  const told = readPrices(fields);
  const asked = useQuery({
    queryKey: [TRADING_ESTIMATION_TRADING_PRICE_QUERY_KEY, currencyGroup.toUpperCase()],
    queryFn: useAskForPrice(currencyGroup),
    enabled: !told && !isAwaited,
    refetchInterval: ({ state }) => 1000 * (state.data?.refresh_rate_seconds || 5),
    staleTime: 0,
  });
  if (told) return { data: told, isError: false };
  // What was asked for earlier, or three times in vain since, is no price of the moment.
  const { prices, refresh_rate_seconds } = asked.data ?? {};
  const isOld = Math.abs(Date.now() - asked.dataUpdatedAt) > 3000 * (refresh_rate_seconds || 5);
  return { ...asked, data: isAwaited || isOld ? undefined : prices };
}

/** For a step that must not go by the price on the screen: `refetch` reads the one of this moment. */
export function useQueryEstimationTradingPriceOnce({ currencyGroup }: { currencyGroup: string }) {
  const isRealtime = useIsFirestoreEnabled();
  const ask = useAskForPrice(currencyGroup);
  const { refetch } = useQuery({
    queryKey: [TRADING_ESTIMATION_TRADING_PRICE_ONCE_QUERY_KEY, currencyGroup.toUpperCase()],
    queryFn: async () => {
      const told = isRealtime && (await getDocumentOnce(COLLECTION, documentOf(currencyGroup)).catch(() => undefined));
      return readPrices(told || undefined) ?? (await ask()).prices;
    },
    enabled: false,
  });
  return { refetch };
}
