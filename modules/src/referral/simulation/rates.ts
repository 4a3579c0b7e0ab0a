import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { ReferralPromo, ReferralRate } from '../commission';

/** Rates come with their "%" or without it. */
const readRate = (percentage: string | null | undefined): Decimal | undefined =>
  readDecimalText(percentage?.replace(/%$/, ''));

export const showRate = (percentage: string | null | undefined): string => {
  const rate = readRate(percentage);
  return rate ? `${rate.toFormat()}%` : '-';
};

/** A promotion without a readable start and end is none. */
export const isPromoRunning = (promo: ReferralPromo | null | undefined, now = Date.now()): boolean =>
  Date.parse(promo?.start_promo_at ?? '') <= now && now <= Date.parse(promo?.end_promo_at ?? '');

/** How many friends each friend brings along in the simulation. */
const FRIENDS_OF_FRIENDS = 5;

type Simulation = {
  /** What each friend trades for, once. */
  amount: number;
  friends: number;
  rates: ReferralRate[] | undefined;
  /** In Pro customers get a share of the fee, which is this much of the amount. */
  fee?: string;
};

/** What so many friends would earn the customer, in whole rupiah; nothing as long as a rate is missing. */
export function simulateCommission({ amount, friends, rates, fee = '100' }: Simulation): Decimal | undefined {
  const share = readRate(fee);
  const levels = [friends, FRIENDS_OF_FRIENDS, FRIENDS_OF_FRIENDS].map((count, index) =>
    readRate(rates?.find(({ level }) => level === index + 1)?.percentage)?.times(count),
  );
  if (!share || levels.includes(undefined)) return undefined;
  const percent = levels.reduce<Decimal>((sum, level) => sum.plus(level!), bn(0));
  return percent.times(amount).times(share).shiftedBy(-4).dp(0);
}
