import { useAuth } from 'packages/auth';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, type Form, type Formed, ifTold, maybe, number, or, soundIfThere, text } from 'packages/network/form';
import { bn, type Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';

const K_REFERRAL_V2_STATS_QUERY_KEY = 'referral-v2_stats';
const K_REFERRAL_V2_TRANSACTION_COMMISSION_QUERY_KEY = 'referral-v2_transaction_commission';
const K_REFERRAL_V2_RATES_QUERY_KEY = 'referral-v2_rates';

/** The first is the customer's own trades, the next three are friends and their friends: the place counts, not `level`. */
const levels = [{ level: or(number, 0), amount: or(amount, '0'), friends: or(number, 0) }];
const line = soundIfThere({ levels: ifTold(levels), total_friend_amount: soundIfThere(amount) });
export type ProductLine = Formed<typeof line>;

/** Where friends' trades bring commission. In Pro a trade has a fee, of which customers get a share. */
export const products = [
  { key: 'retail_spot', id: 'retail-spot', label: 'referral_v4.commission_calculation.dovra.label', fee: undefined },
  { key: 'pro_spot', id: 'pro-spot', label: 'referral_v4.commission_calculation.spot.label', fee: 'spot' },
  { key: 'pro_perps', id: 'pro-perps', label: 'referral_v4.commission_calculation.futures.label', fee: 'futures' },
] as const;

/** An answer without a total tells nothing, least of all that nothing was earned. */
const stats = {
  total_amount: amount,
  /** From the customer's own trades. */
  total_self_commission: soundIfThere(amount),
  bonus_staking_amount: soundIfThere(amount),
  retail_spot: line,
  pro_spot: line,
  pro_perps: line,
};
export type ReferralStats = Formed<typeof stats>;

/** What one day has earned. */
const day = {
  ...stats,
  total_transaction: maybe(number),
  /** Seconds since 1970. */
  last_updated_at: maybe(number),
};
const rates = maybe([{ level: number, percentage: maybe(text), percentage_before_promo: maybe(text) }]);
export type ReferralRate = Formed<typeof rates>[number];
const promo = { start_promo_at: maybe(text), end_promo_at: maybe(text), deeplink: maybe(text) };
export type ReferralPromo = Formed<typeof promo>;
const allRates = { retail: rates, pro: rates, promo: maybe(promo) };
export type ReferralRates = Formed<typeof allRates>;

const ask = <const F extends Form>(path: string, payload: F) =>
  request({ url: `/v2/referral-v2/${path}`, showSnackbarOnError: false, answer: { payload } });

const fetchBalance = () => ask('balance', { balance: amount });
const fetchStats = () => ask('stats', stats);
// Links bring any text.
const fetchDay = (date: string) => ask(`transactions/commission/${encodeURIComponent(date)}`, day);
const fetchRates = () => ask('rates', allRates);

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

/** The same for one day, which is told in seconds since 1970. */
export function useQueryReferralV2CommissionDetail({ date }: { date: string }) {
  const fetch = useFetch(fetchDay);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_V2_TRANSACTION_COMMISSION_QUERY_KEY, { date }],
    queryFn: async () => (await fetch(date)).data.payload,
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
