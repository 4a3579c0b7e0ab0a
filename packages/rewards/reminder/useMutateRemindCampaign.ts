import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useFetch } from 'packages/network';
import { type CampaignReminder, remindCampaign } from '../campaigns/api';
import {
  getUseInfiniteQueryCampaigns,
  getUseQueryCampaignsKeys,
  K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT,
  K_INFINITE_CAMPAIGNS_QUERY_LIMIT,
  useRefreshCampaign,
} from '../campaigns/queries';

const upcomingLists = [
  getUseQueryCampaignsKeys({ campaignType: 'upcoming', limit: K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT, page: 1 }),
  getUseInfiniteQueryCampaigns({ campaignType: 'upcoming', limit: K_INFINITE_CAMPAIGNS_QUERY_LIMIT }),
];

/** Switches a campaign's reminder, and is busy until the campaign tells how it stands. */
export function useMutateRemindCampaign() {
  const client = useQueryClient();
  const refreshCampaign = useRefreshCampaign();
  const remind = useFetch(remindCampaign);
  return useMutation({
    mutationFn: async (reminder: CampaignReminder) => {
      const refresh = () => refreshCampaign(reminder.campaignId);
      try {
        const answer = await remind(reminder);
        await Promise.all([refresh(), ...upcomingLists.map((queryKey) => client.invalidateQueries({ queryKey }))]);
        return answer;
      } catch (error) {
        void refresh();
        throw error;
      }
    },
  });
}
