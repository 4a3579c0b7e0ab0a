import { readDecimalText } from 'packages/utils/readAmount';
import type { EarnProductType, EarnRateTable } from '../api';

export type EarnRate = EarnRateTable['data'][number]['configs'][number]['currencies'][number];
export type Order = 'desc' | 'asc' | undefined;

/** The highest rates first, then the lowest, then as the exchange lists them. */
export const nextOrder = (order: Order): Order => (order === 'desc' ? 'asc' : order === 'asc' ? undefined : 'desc');

/** What a product pays for each asset at a staking level. */
export function ratesAt({ data }: EarnRateTable, level: number, type: EarnProductType, order?: Order): EarnRate[] {
  const configs = data.filter(({ tier }) => tier === level).flatMap((tier) => tier.configs);
  const rates = configs.findLast((config) => config.type === type)?.currencies ?? [];
  if (!order) return rates;
  const rateOf = ({ percentage }: EarnRate) => readDecimalText(percentage)?.toNumber() ?? 0;
  const sign = order === 'asc' ? 1 : -1;
  return [...rates].sort((one, other) => sign * (rateOf(one) - rateOf(other)));
}
