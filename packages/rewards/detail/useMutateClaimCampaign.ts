import { useQueryClient } from '@tanstack/react-query';
import i18n from 'packages/i18n';
import { type MoneyMove, useMoneyRequest } from 'packages/network';
import { type CampaignParams, claimCampaign, getCampaign } from '../campaigns/api';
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

type Claim = Omit<CampaignParams, 'isLoggedIn'>;

/** It may be the last that was left, so a lost answer is looked for as that to a payment is. */
const claiming: MoneyMove<Claim, unknown> = {
  what: () => i18n.t('money.reward.label'),
  request: ({ id }) => claimCampaign(id),
  lookUp: async (claim, ask) => {
    const { data } = (await ask(getCampaign({ ...claim, isLoggedIn: true }))).data;
    return data.type === 'redeemed' ? data : undefined;
  },
  list: () => ({ name: 'RewardScreen', params: { type: 'redeemed' } }),
};

/** Takes one of the rewards that are left. */
export function useMutateClaimCampaign(campaignId: string) {
  const client = useQueryClient();
  const refreshCampaign = useRefreshCampaign();
  const language = useLanguage();
  const { press, isBusy } = useMoneyRequest(claiming);

  const mutateAsync = async () => {
    const outcome = await press({ id: campaignId, language });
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
