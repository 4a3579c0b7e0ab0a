import type { TimeFrame } from 'modules/pro/trade/page/public';

/** How much time one candle may stand for; those that are `hidden` stand behind "More". */
export const K_PERP_TIMEFRAMES: readonly (TimeFrame & { hidden: boolean })[] = [
  { label: 'pro.chart.1m', value: '1', hidden: false },
  { label: 'pro.chart.5m', value: '5', hidden: true },
  { label: 'pro.chart.15m', value: '15', hidden: false },
  { label: 'pro.chart.30m', value: '30', hidden: true },
  { label: 'pro.chart.1H', value: '60', hidden: false },
  { label: 'pro.chart.2H', value: '120', hidden: true },
  { label: 'pro.chart.4H', value: '240', hidden: false },
  { label: 'pro.chart.12H', value: '720', hidden: true },
  { label: 'pro.chart.1D', value: '1D', hidden: false },
  { label: 'pro.chart.1W', value: '1W', hidden: true },
];
