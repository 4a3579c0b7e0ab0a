import dayjs from 'dayjs';
import {
  getPerpsTradeHistory,
  K_PERPS_PNL_WALLET_DAYS,
  K_PERPS_TRADE_HISTORY_LIMIT,
  K_PERPS_TRADE_HISTORY_QUERY_KEY,
  type PerpsTrade,
  useFetch,
} from 'modules/pro/core/public';
import { useQuery } from 'packages/network';
import { useClock } from 'packages/network/query/useClock';
import { bn, type Decimal } from 'packages/utils/bn';
import { writeDate } from 'packages/utils/writeDate';
import { useMemo } from 'react';

const MOST_REQUESTS = 7;

type Fill = Pick<PerpsTrade, 'traded_at' | 'realised_pnl'>;
type Window = { timeStart: number; timeEnd: number };

/** All fills of a time, newest first, as long as they fit into a few requests. */
export async function readFills(
  read: (page: Window & { limit: number }) => Promise<Fill[]>,
  { timeStart, timeEnd }: Window,
): Promise<Fill[]> {
  const limit = K_PERPS_TRADE_HISTORY_LIMIT;
  const fills: Fill[] = [];
  let end = timeEnd;
  let known = 0;
  for (let request = 0; request < MOST_REQUESTS; request += 1) {
    const page = await read({ timeStart, timeEnd: end, limit });
    fills.push(...page.slice(known));
    if (page.length < limit) break;
    // One order may have filled many times in the same moment: the next page begins with those that are known.
    end = page.at(-1)!.traded_at;
    known = page.filter(({ traded_at }) => traded_at === end).length;
  }
  return fills;
}

/** The last days, oldest first, up to the one that it is now. */
export function useLastDays() {
  const today = useClock(dayjs().endOf('day').valueOf(), () => dayjs().format('YYYY-MM-DD'));
  return useMemo(() => {
    const [last, count] = [dayjs(today), K_PERPS_PNL_WALLET_DAYS];
    return Array.from({ length: count }, (_, index) => last.subtract(count - 1 - index, 'day'));
  }, [today]);
}

export type DayOfPnL = { label: string; pnl: Decimal };

/** What the fills of each day have brought or cost, in local days. Funding has no part in it. */
export const sumByDay = (fills: Fill[], days: dayjs.Dayjs[]): DayOfPnL[] =>
  days.map((day) => ({
    label: writeDate(day, 'DD MMM'),
    pnl: fills
      .filter(({ traded_at }) => day.isSame(traded_at, 'day'))
      .reduce((sum, { realised_pnl = '0' }) => sum.plus(realised_pnl), bn(0)),
  }));

/** The realized profit or loss of the last days, one by one. */
export function usePerpsRealizedPnL() {
  const fetch = useFetch(getPerpsTradeHistory);
  const days = useLastDays();
  const timeStart = days[0]!.startOf('day').valueOf();
  const timeEnd = days.at(-1)!.endOf('day').valueOf();
  const query = useQuery({
    queryKey: [K_PERPS_TRADE_HISTORY_QUERY_KEY, 'all', { timeStart, timeEnd }],
    queryFn: () => readFills(async (page) => (await fetch(page)).data.data.trades, { timeStart, timeEnd }),
    staleTime: 0,
  });
  const { data: fills } = query;
  return { ...query, data: useMemo(() => fills && sumByDay(fills, days), [fills, days]) };
}
