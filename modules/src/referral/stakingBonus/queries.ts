import { useAuth } from 'packages/auth';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { readDecimalText } from 'packages/utils/readAmount';

const K_REFERRAL_V2_TRANSACTION_STAKING_BONUS_QUERY_KEY = 'referral-v2_transaction_staking-bonus';

type StakingBonus = { bonus_amount?: string; date?: number };

const getStakingBonus = (date: string): FetchConfig<{ payload: StakingBonus }> => ({
  // Links bring any text.
  url: `/v2/referral-v2/transactions/bonus_staking/${encodeURIComponent(date)}`,
  showSnackbarOnError: false,
});

/** What staking added to the commission of one day, which is told in seconds since 1970. */
export function useQueryReferralStakingBonusDetail({ date }: { date: string }) {
  const fetch = useFetch(getStakingBonus);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_V2_TRANSACTION_STAKING_BONUS_QUERY_KEY, { date }],
    queryFn: async () => {
      const { payload } = (await fetch(date)).data;
      if (!readDecimalText(payload?.bonus_amount)) throw new Error('No bonus in the answer');
      return payload;
    },
    enabled: isLoggedIn,
  });
}

const getBonusPercentage = (): FetchConfig<{ data: { bonus_reward_percentage?: string } }> => ({
  url: '/v3/staking/benefits/referral',
  showSnackbarOnError: false,
});

/** What the customer's stake adds to each commission, in per cent. */
export function useQueryReferralComissionBonusStaking() {
  const fetch = useFetch(getBonusPercentage);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [RetailQueryKeys.STAKING_BENEFITS_REFERRAL_QUERY_KEY, 'staking_benefits_referral_comission'],
    queryFn: async () => (await fetch()).data.data.bonus_reward_percentage ?? '0',
    enabled: isLoggedIn,
  });
}
