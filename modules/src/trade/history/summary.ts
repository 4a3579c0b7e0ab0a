/*
 * Fetches the totals and average prices of a customer's trades in one coin and turns them into
 * plain decimal strings, adding what each side came to in rupiah. `getSummary` builds the request,
 * `readSummary` converts its payload, and `useQueryTradingSummary` runs one after the other in a
 * query. A customer who isn't verified gets the state from `useVerified` instead, which is given a
 * summary of zeros.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { useVerified } from 'packages/account/useVerified';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, type Formed, soundIfThere } from 'packages/network/form';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText, readSmallestUnits } from 'packages/utils/readAmount';

const wireSummary = {
  /** Whole numbers of the coin's smallest unit. */
  totalBuy: soundIfThere(amount),
  totalSell: soundIfThere(amount),
  /** Rupiah for one coin. */
  buyAvgPrice: soundIfThere(amount),
  sellAvgPrice: soundIfThere(amount),
};

const getSummary = (currencyGroup: string) =>
  request({
    answer: { payload: wireSummary },
    url: `/v2/trade/history/summary/${encodeURIComponent(currencyGroup.toUpperCase())}`,
    showSnackbarOnError: false,
  });

/** The average was rounded: rounded down once more, the worth would be a rupiah short. */
const worthOf = (total: Decimal, average: Decimal) => total.times(average).dp(0, bn.ROUND_HALF_UP).toFixed();

/**
 * With 8 decimals, a `totalBuy` of 150000000 becomes 1.5 coins; at an average of 300000000 that
 * gives a `buyWorth` of 450000000. A figure that can't be read counts as zero, and its worth is
 * then zero too.
 */
function readSummary(wire: Formed<typeof wireSummary>, decimals: number) {
  const [totalBuy, totalSell] = [wire.totalBuy, wire.totalSell].map(
    (units) => readSmallestUnits(units, decimals) ?? bn(0),
  );
  const [buyAvgPrice, sellAvgPrice] = [wire.buyAvgPrice, wire.sellAvgPrice].map(
    (text) => readDecimalText(text) ?? bn(0),
  );
  return {
    totalBuy: totalBuy!.toFixed(),
    totalSell: totalSell!.toFixed(),
    buyAvgPrice: buyAvgPrice!.toFixed(),
    sellAvgPrice: sellAvgPrice!.toFixed(),
    buyWorth: worthOf(totalBuy!, buyAvgPrice!),
    sellWorth: worthOf(totalSell!, sellAvgPrice!),
  };
}

export type TradingSummary = ReturnType<typeof readSummary>;

const nothingTraded = readSummary({}, 0);

/** What a customer has traded of a coin, in whole units. */
export function useQueryTradingSummary({ currencyGroup, decimal_point }: SupportedCurrency) {
  const fetch = useFetch(getSummary);
  const { isVerified, state } = useVerified(nothingTraded);
  const query = useQuery({
    queryKey: [RetailQueryKeys.TRADING_HISTORY_SUMMARY_QUERY_KEY, currencyGroup],
    queryFn: async () => readSummary((await fetch(currencyGroup)).data.payload, decimal_point ?? 0),
    enabled: isVerified,
    staleTime: 0,
  });
  // Both hooks have to run on each render, so the choice between their results comes last.
  return isVerified ? query : state;
}
