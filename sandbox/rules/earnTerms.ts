import { earnRates } from './coins.ts';

export type EarnTerms = {
  asset_name: string;
  percentage: string;
  percentage_above_limit: number;
  is_promo: boolean;
  is_maintenance: boolean;
  listing_date: string;
  min_acquiring_balance: string;
  max_allowed_balance: string;
  precision: number;
};

export type EarnProductType = 'earn' | 'locked_earn_30' | 'locked_earn_90';

/** `{ "earn": { "BTC": { "is_maintenance": true } } }`: what is otherwise than usual. */
export type EarnChanges = Partial<Record<EarnProductType, Record<string, Partial<EarnTerms> | undefined>>>;

/** Staked tokens from which a level applies. */
export const stakingLevels = [0, 1000, 5000, 20_000, 100_000];
/** What staked tokens bring a year at each level, in per cent. */
export const stakingRates = [0, 3, 5, 8, 10];

/** Days locked, how much better the rate is than that of the flexible product, and who takes part. */
export const earnProducts = {
  earn: { period: undefined, times: 1, without: ['DOT'] },
  locked_earn_30: { period: 30, times: 1.5, without: ['ATOM', 'DOT'] },
  locked_earn_90: { period: 90, times: 2, without: ['ATOM', 'USDC'] },
} as const;

export const earnProductTypes = Object.keys(earnProducts) as EarnProductType[];

/** The least that earns interest, and up to which amount the full rate is paid at the first level. */
const limits: Record<string, [least: string, most: number, precision: number] | undefined> = {
  BTC: ['0.0001', 0.2, 8],
  ETH: ['0.001', 4, 8],
  USDT: ['1', 10_000, 6],
  USDC: ['1', 10_000, 6],
  SOL: ['0.01', 60, 8],
  DOT: ['0.1', 1500, 8],
  ATOM: ['0.1', 1200, 6],
};

/** The one table that all rates and limits are read from. A higher level brings a better rate and more room. */
export function earnTerms(type: EarnProductType, level: number, changes: EarnChanges): EarnTerms[] {
  const { times, without } = earnProducts[type];
  const codes = Object.keys(earnRates).filter((code) => !(without as readonly string[]).includes(code));
  return codes.map((code) => {
    const [least, most, precision] = limits[code]!;
    const rate = Number(earnRates[code]) * times * (1 + level / 10);
    return {
      asset_name: code,
      percentage: String(Number(rate.toFixed(2))),
      percentage_above_limit: type === 'earn' ? Number((rate / 4).toFixed(2)) : 0,
      is_promo: false,
      is_maintenance: false,
      listing_date: '2024-02-01T03:00:00.000Z',
      min_acquiring_balance: least,
      max_allowed_balance: String(Number((most * (level + 1)).toFixed(precision))),
      precision,
      ...changes[type]?.[code],
    };
  });
}
