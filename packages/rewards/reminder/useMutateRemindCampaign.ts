/*
 * Sends a reminder change, then refreshes the campaign and the upcoming lists. If the answer is
 * lost on the way, it looks the campaign up to learn whether the change went through, and only
 * then decides between success and failure.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { isAnswerLost, useFetch } from 'packages/network';
import { type CampaignReminder, lookAtCampaign, remindCampaign } from '../campaigns/api';
import {
  getUseInfiniteQueryCampaigns,
  getUseQueryCampaignsKeys,
  K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT,
  K_INFINITE_CAMPAIGNS_QUERY_LIMIT,
  useRefreshCampaign,
} from '../campaigns/queries';
import { useLanguage } from '../campaigns/useLanguage';

/**
 * These keys must be built with the same limits and page as the lists on screen, or the refresh
 * would miss them.
 */
const upcomingLists = [
  getUseQueryCampaignsKeys({ campaignType: 'upcoming', limit: K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT, page: 1 }),
  getUseInfiniteQueryCampaigns({ campaignType: 'upcoming', limit: K_INFINITE_CAMPAIGNS_QUERY_LIMIT }),
];

/** Switches a campaign's reminder, and is busy until the campaign tells how it stands. */
export function useMutateRemindCampaign() {
  const client = useQueryClient();
  const refreshCampaign = useRefreshCampaign();
  const language = useLanguage();
  const remind = useFetch(remindCampaign);
  const look = useFetch(lookAtCampaign);

  // Compares the campaign's state with the wish: after a lost "subscribe", is_subscribe_reminder
  // must be true. An answer of plain true carries no campaign and counts as unchanged.
  const hasChanged = async ({ action, campaignId }: CampaignReminder) => {
    const answer = await look({ id: String(campaignId), isLoggedIn: true, language });
    return answer !== true && answer.data.data.is_subscribe_reminder === (action === 'subscribe');
  };
  return useMutation({
    mutationFn: async (reminder: CampaignReminder) => {
      const refresh = () =>
        Promise.all([
          refreshCampaign(reminder.campaignId),
          ...upcomingLists.map((queryKey) => client.invalidateQueries({ queryKey })),
        ]);
      try {
        await remind(reminder).catch(async (error) => {
          // Any other error, or a change that did not take, goes on to the caller.
          if (!isAnswerLost(error) || !(await hasChanged(reminder))) throw error;
        });
        // Waiting here keeps the mutation pending until the refresh is done.
        await refresh();
      } catch (error) {
        // Not awaited, so the caller hears of the failure without delay.
        void refresh();
        throw error;
      }
    },
  });
}
