import { useAuth } from 'packages/auth';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';

const K_REFERRAL_V2_STATS_QUERY_KEY = 'referral-v2_stats';
const K_REFERRAL_V2_TRANSACTION_COMMISSION_QUERY_KEY = 'referral-v2_transaction_commission';
const K_REFERRAL_V2_RATES_QUERY_KEY = 'referral-v2_rates';

/** The first is the customer's own trades, the next three are friends and their friends: the place counts, not `level`. */
type Levels = { level: number; amount: string; friends: number }[];
export type ProductLine = { levels?: Levels; total_friend_amount?: string };

export type ReferralStats = {
  total_amount?: string;
  /** From the customer's own trades. */
  total_self_commission?: string;
  bonus_staking_amount?: string;
  retail_spot?: ProductLine;
  pro_spot?: ProductLine;
  pro_perps?: ProductLine;
};

/** Where friends' trades bring commission. In Pro a trade has a fee, of which customers get a share. */
export const products = [
  { key: 'retail_spot', id: 'retail-spot', label: 'referral_v4.commission_calculation.dovra.label', fee: undefined },
  { key: 'pro_spot', id: 'pro-spot', label: 'referral_v4.commission_calculation.spot.label', fee: 'spot' },
  { key: 'pro_perps', id: 'pro-perps', label: 'referral_v4.commission_calculation.futures.label', fee: 'futures' },
] as const;

/** What one day has earned. */
export type DayCommission = ReferralStats & {
  total_transaction?: number;
  /** Seconds since 1970. */
  last_updated_at?: number;
};

export type ReferralRate = { level: number; percentage?: string; percentage_before_promo?: string | null };
export type ReferralPromo = { start_promo_at?: string; end_promo_at?: string; deeplink?: string };
export type ReferralRates = { retail?: ReferralRate[]; pro?: ReferralRate[]; promo?: ReferralPromo | null };

const fetchBalance = (): FetchConfig<{ payload: { balance: string } }> => ({
  url: '/v2/referral-v2/balance',
  showSnackbarOnError: false,
});

const fetchStats = (): FetchConfig<{ payload: ReferralStats }> => ({
  url: '/v2/referral-v2/stats',
  showSnackbarOnError: false,
});

const fetchDay = (date: string): FetchConfig<{ payload: DayCommission }> => ({
  // Links bring any text.
  url: `/v2/referral-v2/transactions/commission/${encodeURIComponent(date)}`,
  showSnackbarOnError: false,
});

const fetchRates = (): FetchConfig<{ payload: ReferralRates }> => ({
  url: '/v2/referral-v2/rates',
  showSnackbarOnError: false,
});

/** An answer without a total tells nothing, least of all that nothing was earned. */
function withTotal<Stats extends ReferralStats>(stats: Stats): Stats {
  if (!readDecimalText(stats?.total_amount)) throw new Error('No commission in the answer');
  return stats;
}

/** Commission in rupiah that the customer can claim. */
export function useQueryReferralV2Balance() {
  const fetch = useFetch(fetchBalance);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [RetailQueryKeys.K_REFERRAL_V2_CLAIM_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload.balance,
    enabled: isLoggedIn,
  });
}

/** All that invitations have ever earned the customer. */
export function useQueryReferralV2Stats() {
  const fetch = useFetch(fetchStats);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_V2_STATS_QUERY_KEY],
    queryFn: async () => withTotal((await fetch()).data.payload),
    enabled: isLoggedIn,
  });
}

/** The same for one day, which is told in seconds since 1970. */
export function useQueryReferralV2CommissionDetail({ date }: { date: string }) {
  const fetch = useFetch(fetchDay);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_V2_TRANSACTION_COMMISSION_QUERY_KEY, { date }],
    queryFn: async () => withTotal((await fetch(date)).data.payload),
    enabled: isLoggedIn,
  });
}

/** What a customer gets of friends' trades: a share of the amount, and in Pro a share of the fee. */
export function useQueryReferralV2Rates() {
  const fetch = useFetch(fetchRates);
  return useQuery({
    queryKey: [K_REFERRAL_V2_RATES_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload,
  });
}

/** Commission may be a part of a rupiah. */
export const generateRupiahAmountText = (amount?: string | Decimal) => `Rp ${formatNumber(amount || 0)}`;

/** What is not listed has earned nothing. */
export const sumOf = (amounts: (string | undefined)[]): Decimal =>
  amounts.reduce((sum, amount) => sum.plus(readDecimalText(amount) ?? 0), bn(0));

/** What friends of all levels have earned the customer with one product. */
export const summarizeFriendCommission = ({ levels }: ProductLine = {}) =>
  levels && sumOf(levels.slice(1).map(({ amount }) => amount)).toFixed();
