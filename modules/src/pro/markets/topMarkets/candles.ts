import { publicRequest, useFetch } from 'modules/pro/core/public';
import { useQuery } from 'packages/network';
import { number } from 'packages/network/form';

const getCandlesticks = (symbol: string) =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-candlesticks',
    // There is one for each card: error reports would hold nothing else.
    params: { symbol, interval: '1h', skipSentryLog: true },
    showSnackbarOnError: false,
    answer: { candlesticks: [{ c: number }] },
  });

const HALF_AN_HOUR_MS = 1_800_000;
const POINTS = 25;

/** The prices at the end of the last hours, oldest first; a young market has fewer. */
export function useQueryLineData(symbol: string, isLive: boolean) {
  const fetch = useFetch(getCandlesticks);
  return useQuery({
    queryKey: ['pro_market_line_chart', symbol],
    queryFn: async () => {
      const { candlesticks } = (await fetch(symbol)).data.data;
      return candlesticks
        .slice(0, POINTS)
        .map(({ c }) => c)
        .reverse();
    },
    staleTime: 0,
    refetchInterval: isLive && HALF_AN_HOUR_MS,
  });
}
