/** The periods that a chart can show, as addresses and answers of the exchange name them. */
export const K_PRICE_CHART_INTERVAL_DAY = 'day';
/**
 * The values are plain strings that tell nothing of length or order, so nothing may sort or
 * compare periods by them.
 */
export const K_PRICE_CHART_INTERVAL_WEEK = 'week';
export const K_PRICE_CHART_INTERVAL_MONTH = 'month';
export const K_PRICE_CHART_INTERVAL_THREE_MONTHS = 'three_months';
export const K_PRICE_CHART_INTERVAL_SIX_MONTHS = 'six_months';
export const K_PRICE_CHART_INTERVAL_YEAR = 'year';
export const K_PRICE_CHART_INTERVAL_FIVE_YEARS = 'five_years';
export const K_PRICE_CHART_INTERVAL_ALL = 'all';

/**
 * Joins the literal types of the constants, so a string outside these eight does not compile. A
 * new constant counts as a period only once it has its line here.
 */
export type ChartInterval =
  | typeof K_PRICE_CHART_INTERVAL_DAY
  | typeof K_PRICE_CHART_INTERVAL_WEEK
  | typeof K_PRICE_CHART_INTERVAL_MONTH
  | typeof K_PRICE_CHART_INTERVAL_THREE_MONTHS
  | typeof K_PRICE_CHART_INTERVAL_SIX_MONTHS
  | typeof K_PRICE_CHART_INTERVAL_YEAR
  | typeof K_PRICE_CHART_INTERVAL_FIVE_YEARS
  | typeof K_PRICE_CHART_INTERVAL_ALL;
