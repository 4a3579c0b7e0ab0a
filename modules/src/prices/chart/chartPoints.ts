import dayjs, { type Dayjs } from 'dayjs';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import {
  type ChartInterval,
  K_PRICE_CHART_INTERVAL_ALL,
  K_PRICE_CHART_INTERVAL_DAY,
  K_PRICE_CHART_INTERVAL_MONTH,
  K_PRICE_CHART_INTERVAL_WEEK,
  K_PRICE_CHART_INTERVAL_YEAR,
} from 'modules/shared/charts/intervals';
import type { Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { PriceCandle } from './prices';

type Span = { name: string; startOf: (time: Dayjs) => Dayjs };

/** What one drawn candle spans in each period, in the time of the device. */
const candleSpans: Partial<Record<ChartInterval, Span>> = {
  [K_PRICE_CHART_INTERVAL_DAY]: {
    name: '30m',
    startOf: (time) => time.startOf('hour').minute(time.minute() < 30 ? 0 : 30),
  },
  [K_PRICE_CHART_INTERVAL_WEEK]: {
    name: '3H',
    startOf: (time) => time.startOf('hour').hour(time.hour() - (time.hour() % 3)),
  },
  [K_PRICE_CHART_INTERVAL_MONTH]: { name: '12H', startOf: (time) => time.startOf('day') },
  // From Sunday, in every language.
  [K_PRICE_CHART_INTERVAL_YEAR]: { name: '1W', startOf: (time) => time.startOf('day').subtract(time.day(), 'day') },
  [K_PRICE_CHART_INTERVAL_ALL]: { name: '4W', startOf: (time) => time.startOf('month') },
};

export const getCandleTime = (interval: ChartInterval): string | undefined => candleSpans[interval]?.name;

/** "Rp 1.842.350.000", with all its decimals: cheap coins cost a fraction of a rupiah. A dash where nobody knows. */
export function priceText(price: Decimal | number | string | undefined): string {
  const known = readDecimalText(String(price));
  return known ? `Rp ${known.toFormat()}` : '-';
}

const toPoint = ({ block, open, high, low, close }: PriceCandle): CandlePoint => ({
  date: block * 1000,
  open: Number(open),
  high: Number(high),
  low: Number(low),
  close: Number(close),
  y: Number(close),
  marker: priceText(close),
});

/** One candle that did all that several did, which stand in order of time. */
const join = (candles: CandlePoint[]): CandlePoint => ({
  ...candles.at(-1)!,
  date: candles[0]!.date,
  open: candles[0]!.open,
  high: Math.max(...candles.map(({ high }) => high)),
  low: Math.min(...candles.map(({ low }) => low)),
});

/** What the chart draws: every price of the history as a line, fewer and longer candles otherwise. */
export function toChartPoints(history: PriceCandle[], interval: ChartInterval, isCandles: boolean): CandlePoint[] {
  const points = history
    .map(toPoint)
    .filter(({ open, high, low, close }) => Number.isFinite(open + high + low + close))
    .sort((a, b) => a.date - b.date);
  const span = candleSpans[interval];
  if (!isCandles || !span) return points;
  const spans = new Map<number, CandlePoint[]>();
  for (const point of points) {
    const start = span.startOf(dayjs(point.date)).valueOf();
    spans.set(start, [...(spans.get(start) ?? []), point]);
  }
  return [...spans.values()].map(join);
}
