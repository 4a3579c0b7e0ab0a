import { useQueryClient } from '@tanstack/react-query';
import { navigationService } from 'packages/navigation';
import { useMoneyRequest } from 'packages/network';
import { claimCampaign, getCampaign } from '../campaigns/api';
import {
  getUseInfiniteQueryCampaigns,
  getUseQueryCampaignsKeys,
  K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT,
  K_INFINITE_CAMPAIGNS_QUERY_LIMIT,
  useRefreshCampaign,
} from '../campaigns/queries';
import { useLanguage } from '../campaigns/useLanguage';

const changedLists = [
  getUseQueryCampaignsKeys({ campaignType: 'available', limit: K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT, page: 1 }),
  getUseInfiniteQueryCampaigns({ campaignType: 'redeemed', limit: K_INFINITE_CAMPAIGNS_QUERY_LIMIT }),
];

/** Takes one of the rewards that are left. It may be the last, so a lost answer is looked for as that to a payment is. */
export function useMutateClaimCampaign(campaignId: string) {
  const client = useQueryClient();
  const refreshCampaign = useRefreshCampaign();
  const language = useLanguage();
  const { press, isBusy } = useMoneyRequest(() => ({
    request: claimCampaign(campaignId),
    lookUp: async (ask) => {
      const answer = await ask(getCampaign({ id: campaignId, isLoggedIn: true, language }));
      return answer.data.data.type === 'redeemed' ? answer.data : undefined;
    },
    showList: () => navigationService.resetWithHomeScreen('RewardScreen', { type: 'redeemed' }),
  }));

  const mutateAsync = async () => {
    const outcome = await press(undefined);
    const isClaimed = outcome.is === 'done';
    // It can't be claimed twice, however long its codes take to come.
    void refreshCampaign(campaignId, isClaimed ? { type: 'redeemed' } : {});
    if (isClaimed || outcome.is === 'unknown') {
      for (const queryKey of changedLists) void client.invalidateQueries({ queryKey });
    }
    return outcome;
  };
  return { mutateAsync, isPending: isBusy };
}
