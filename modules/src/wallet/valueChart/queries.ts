/*
 * Loads what a wallet, or one holding in it, was worth over time, and decides which chart periods
 * to offer. Two of the queries take a caller's parameters and keep them in their key, so each
 * combination is cached by itself. A third asks for the longest period once and keeps only the
 * first point. The date of that point gives the account's age in days, and the age cuts the list
 * of period labels.
 */
import dayjs from 'dayjs';
import {
  type ChartInterval,
  K_PRICE_CHART_INTERVAL_DAY,
  K_PRICE_CHART_INTERVAL_FIVE_YEARS,
  K_PRICE_CHART_INTERVAL_MONTH,
  K_PRICE_CHART_INTERVAL_SIX_MONTHS,
  K_PRICE_CHART_INTERVAL_THREE_MONTHS,
  K_PRICE_CHART_INTERVAL_WEEK,
  K_PRICE_CHART_INTERVAL_YEAR,
} from 'modules/shared/charts/intervals';
import { type TimelineLabel, valueChartTimelineLabels } from 'modules/shared/charts/timelineLabels';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { orNull } from 'packages/network/form';
import { fetchAccountValueChart, fetchAssetValueChart, valuePoint } from './api';

const { WALLET_ACCOUNT_VALUE_CHART_QUERY_KEY, WALLET_ASSET_VALUE_CHART_QUERY_KEY, WALLET_VALUE_CHART_FIRST_QUERY_KEY } =
  RetailQueryKeys;

const timeframes: Partial<Record<ChartInterval, string>> = {
  [K_PRICE_CHART_INTERVAL_DAY]: 'ONE_DAY',
  [K_PRICE_CHART_INTERVAL_WEEK]: 'ONE_WEEK',
  [K_PRICE_CHART_INTERVAL_MONTH]: 'ONE_MONTH',
  [K_PRICE_CHART_INTERVAL_THREE_MONTHS]: 'THREE_MONTHS',
  [K_PRICE_CHART_INTERVAL_SIX_MONTHS]: 'SIX_MONTHS',
  [K_PRICE_CHART_INTERVAL_YEAR]: 'ONE_YEAR',
  [K_PRICE_CHART_INTERVAL_FIVE_YEARS]: 'FIVE_YEARS',
};

/** What the exchange calls a period of these charts. */
export const getValueChartTimeframe = (interval: ChartInterval): string | undefined => timeframes[interval];

/** What the wallet was worth in a period. */
export function useQueryAccountValueChart(params: Parameters<typeof fetchAccountValueChart>[0]) {
  const fetch = useFetch(fetchAccountValueChart);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [WALLET_ACCOUNT_VALUE_CHART_QUERY_KEY, params],
    queryFn: async () => (await fetch(params)).data.data.charts,
    enabled: isLoggedIn,
    placeholderData: isLoggedIn ? undefined : [],
  });
}

/** What the customer's holding of one currency was worth. */
export function useQueryAssetValueChart(params: Parameters<typeof fetchAssetValueChart>[0]) {
  const fetch = useFetch(fetchAssetValueChart);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [WALLET_ASSET_VALUE_CHART_QUERY_KEY, params],
    queryFn: async () => (await fetch(params)).data.data.charts,
    enabled: isLoggedIn,
    placeholderData: isLoggedIn ? undefined : [],
  });
}

/**
 * 3 × 60 × 60 × 1000 milliseconds.
 */
const THREE_HOURS_MS = 10_800_000;

/** Where the customer's series begins; null for who never had anything. */
export function useValueChartFirstDatapoint() {
  const fetch = useFetch(fetchAccountValueChart);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [WALLET_VALUE_CHART_FIRST_QUERY_KEY],
    // An empty list has no first entry. The undefined becomes null, so "no history" is stored as a
    // result of its own and can be told from data that has not arrived.
    queryFn: async () => (await fetch({ timeframe: 'FIVE_YEARS' })).data.data.charts[0] ?? null,
    enabled: isLoggedIn,
    staleTime: THREE_HOURS_MS,
    meta: { persist: orNull(valuePoint) },
  });
}

/** How many periods fit an account of that age: none that is mostly empty. */
export function countOfTimeframes(firstDay: string | undefined): number | undefined {
  // Both ends are moved to midnight, so the hour of the first point cannot shift the result. A
  // missing or unreadable day makes an invalid date, and the difference is then NaN.
  const age = dayjs()
    .startOf('day')
    .diff(dayjs(firstDay ?? '').startOf('day'), 'day');
  // NaN fails each of these comparisons and ends as undefined, as does an age over a year. Day 89
  // gives 4, day 90 gives 5, day 180 gives 6 and day 366 gives undefined.
  if (age < 90) return 4;
  if (age < 180) return 5;
  return age <= 365 ? 6 : undefined;
}

/** The periods that are offered for what a customer owns. */
export function useValueChartTimeframe() {
  const { t } = useTranslation();
  const first = useValueChartFirstDatapoint();
  // An undefined count makes slice keep the whole list, so all labels show while the first point
  // is loading and for a customer without one.
  const timeframe: TimelineLabel[] = valueChartTimelineLabels(t).slice(0, countOfTimeframes(first.data?.at));
  return { timeframe, isError: hasNoAnswer(first), isLoading: first.isLoading, refetch: first.refetch };
}
