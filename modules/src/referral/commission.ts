import { useAuth } from 'packages/auth';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';

const K_REFERRAL_V2_STATS_QUERY_KEY = 'referral-v2_stats';
const K_REFERRAL_V2_RATES_QUERY_KEY = 'referral-v2_rates';

/** The first is the customer's own trades, the next three are friends and their friends: the place counts, not `level`. */
type Levels = { level: number; amount: string; friends: number }[];
export type ProductLine = { levels?: Levels };

export type ReferralStats = {
  total_amount?: string;
  bonus_staking_amount?: string;
  retail_spot?: ProductLine;
  pro_spot?: ProductLine;
  pro_perps?: ProductLine;
};

type Rate = { level: number; percentage?: string };
export type ReferralRates = { retail?: Rate[]; pro?: Rate[] };

const fetchBalance = (): FetchConfig<{ payload: { balance: string } }> => ({
  url: '/v2/referral-v2/balance',
  showSnackbarOnError: false,
});

const fetchStats = (): FetchConfig<{ payload: ReferralStats }> => ({
  url: '/v2/referral-v2/stats',
  showSnackbarOnError: false,
});

const fetchRates = (): FetchConfig<{ payload: ReferralRates }> => ({
  url: '/v2/referral-v2/rates',
  showSnackbarOnError: false,
});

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
    queryFn: async () => (await fetch()).data.payload,
    enabled: isLoggedIn,
  });
}

/** Which share of a friend's fees a customer gets. */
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
