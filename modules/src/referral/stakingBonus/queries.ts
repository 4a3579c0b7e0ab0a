import { useAuth } from 'packages/auth';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, maybe, number, or } from 'packages/network/form';

const K_REFERRAL_V2_TRANSACTION_STAKING_BONUS_QUERY_KEY = 'referral-v2_transaction_staking-bonus';

const getStakingBonus = (date: string) =>
  request({
    // Links bring any text.
    url: `/v2/referral-v2/transactions/bonus_staking/${encodeURIComponent(date)}`,
    showSnackbarOnError: false,
    answer: { payload: { bonus_amount: amount, date: maybe(number) } },
  });

/** What staking added to the commission of one day, which is told in seconds since 1970. */
export function useQueryReferralStakingBonusDetail({ date }: { date: string }) {
  const fetch = useFetch(getStakingBonus);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_V2_TRANSACTION_STAKING_BONUS_QUERY_KEY, { date }],
    queryFn: async () => (await fetch(date)).data.payload,
    enabled: isLoggedIn,
  });
}

const getBonusPercentage = () =>
  request({
    url: '/v3/staking/benefits/referral',
    showSnackbarOnError: false,
    answer: { data: { bonus_reward_percentage: or(amount, '0') } },
  });

/** What the customer's stake adds to each commission, in per cent. */
export function useQueryReferralComissionBonusStaking() {
  const fetch = useFetch(getBonusPercentage);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [RetailQueryKeys.STAKING_BENEFITS_REFERRAL_QUERY_KEY, 'staking_benefits_referral_comission'],
    queryFn: async () => (await fetch()).data.data.bonus_reward_percentage,
    enabled: isLoggedIn,
  });
}
