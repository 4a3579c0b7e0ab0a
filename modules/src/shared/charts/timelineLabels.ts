/*
 * Builds the lists of periods that a chart can offer, pairing values from `intervals` with titles
 * that the given `t` translates. Each list is a function, so its titles are as fresh as its last
 * call. The exported lists share their entries through two private helpers, and the order in which
 * these are spread is the order of the entries.
 */
import type { TFunction } from 'i18next';
import {
  type ChartInterval,
  K_PRICE_CHART_INTERVAL_ALL,
  K_PRICE_CHART_INTERVAL_DAY,
  K_PRICE_CHART_INTERVAL_FIVE_YEARS,
  K_PRICE_CHART_INTERVAL_MONTH,
  K_PRICE_CHART_INTERVAL_SIX_MONTHS,
  K_PRICE_CHART_INTERVAL_THREE_MONTHS,
  K_PRICE_CHART_INTERVAL_WEEK,
  K_PRICE_CHART_INTERVAL_YEAR,
} from './intervals';

/** A period that a customer can choose. */
export type TimelineLabel<Value extends string = ChartInterval> = { value: Value; title: string; testID?: string };

/**
 * Begins all three exported lists, so a change here reaches each of them.
 */
const upToMonth = (t: TFunction): TimelineLabel[] => [
  { value: K_PRICE_CHART_INTERVAL_DAY, title: t('graph.button.day'), testID: 'btn-one-day' },
  { value: K_PRICE_CHART_INTERVAL_WEEK, title: t('graph.button.week'), testID: 'btn-one-week' },
  { value: K_PRICE_CHART_INTERVAL_MONTH, title: t('graph.button.month'), testID: 'btn-one-month' },
];
/**
 * Not a part of `upToMonth`, because `valueChartTimelineLabels` puts three and six months before
 * it.
 */
const year = (t: TFunction): TimelineLabel => ({
  value: K_PRICE_CHART_INTERVAL_YEAR,
  title: t('graph.button.year'),
  testID: 'btn-one-year',
});

/**
 * `allTimelineLabels` builds on this one: what is appended here appears there too, just before
 * `all`.
 */
export const defaultTimelineLabels = (t: TFunction): TimelineLabel[] => [...upToMonth(t), year(t)];

/** For prices. */
export const allTimelineLabels = (t: TFunction): TimelineLabel[] => [
  ...defaultTimelineLabels(t),
  { value: K_PRICE_CHART_INTERVAL_ALL, title: t('graph.button.all'), testID: 'btn-all' },
];

/** For what a customer owns. */
export const valueChartTimelineLabels = (t: TFunction): TimelineLabel[] => [
  ...upToMonth(t),
  { value: K_PRICE_CHART_INTERVAL_THREE_MONTHS, title: t('graph.button.three_months'), testID: 'btn-three-months' },
  { value: K_PRICE_CHART_INTERVAL_SIX_MONTHS, title: t('graph.button.six_months'), testID: 'btn-six-months' },
  year(t),
  { value: K_PRICE_CHART_INTERVAL_FIVE_YEARS, title: t('graph.button.five_years') },
];
