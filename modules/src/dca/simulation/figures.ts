import dayjs from 'dayjs';
import { bn } from 'packages/utils/bn';
import { getDateFromEpoch } from 'packages/utils/dates';
import type { ExchangeRate, SimulatedPurchase, SimulationTotals } from './api';
import { getEpochFromDate } from './period';

export type DCACalculatorSummary = SimulationTotals & {
  finalAssetPrice: string;
  /** Whole rupiah that the coins are worth now. */
  finalAssetValue: string;
};

export type DCASimulationPurchase = SimulatedPurchase & {
  /** Rupiah put in up to and with it. */
  accumulatedFiat: string;
};

export type DCASimulation = { purchases: DCASimulationPurchase[]; summary: DCACalculatorSummary };

/** Whole rupiah for so many coins at a price. */
export const worthAt = (coins: string | number, price: string | number): string => bn(coins).times(price).toFixed(0);

export const withValue = (totals: SimulationTotals, { close }: ExchangeRate): DCACalculatorSummary => ({
  ...totals,
  finalAssetPrice: String(close),
  finalAssetValue: worthAt(totals.totalAssetPurchased, close),
});

/**
 * The purchases of a simulation with what had been put in by then. Its last point is today: what was bought is worth what
 * it brings now, so a point without a purchase follows unless the last one is of today.
 */
export function toSimulation(
  { purchases, summary }: { purchases: SimulatedPurchase[]; summary: SimulationTotals },
  price: ExchangeRate,
  amount: string,
): DCASimulation {
  const spentAfter = (count: number) => bn(amount).times(count).toFixed();
  const points = purchases.map((purchase, index) => ({ ...purchase, accumulatedFiat: spentAfter(index + 1) }));
  const now = price.block ?? getEpochFromDate(new Date());
  const last = points.at(-1);
  if (last && !dayjs(getDateFromEpoch(last.timestamp)).isSame(getDateFromEpoch(now), 'day')) {
    points.push({
      timestamp: now,
      assetPrice: price.close,
      amountPurchased: '0',
      accumulatedAmount: String(summary.totalAssetPurchased),
      accumulatedFiat: spentAfter(purchases.length),
    });
  }
  return { purchases: points, summary: withValue(summary, price) };
}
