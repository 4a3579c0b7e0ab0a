import { bn } from 'packages/utils/bn';
import type { SpotTrade } from '../orders/spotTrade';

/** What an order has cost, for each asset that it was paid in: buyers may pay in the coin, sellers in rupiah. */
export function sumFees(trades: Pick<SpotTrade, 'fee' | 'fee_asset'>[]): [asset: string, fee: string][] {
  const sums = new Map<string, string>();
  for (const { fee, fee_asset } of trades)
    sums.set(
      fee_asset,
      bn(sums.get(fee_asset) ?? 0)
        .plus(fee)
        .toFixed(),
    );
  return [...sums];
}
