/*
 * Asks for the first page of available, upcoming and locked campaigns, in two steps: the available
 * ones go first, and the other two start once that request is over and a pause has passed. A
 * refresh keeps the same order. Guests skip the first step and get the guest kinds of the other
 * two.
 */
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer, type QueryState, tellFailure } from 'packages/network';
import { useEffect, useState } from 'react';
import type { RewardCampaign } from '../campaigns/api';
import { K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT, useQueryCampaigns } from '../campaigns/queries';

/** What can be claimed now comes first; the exchange is asked for the rest a moment later. */
export const CLAIM_REWARD_QUERY_DELAY = 1000;

type Campaigns = { data: RewardCampaign[]; total_campaign: number };
const none: QueryState<Campaigns> = { data: { data: [], total_campaign: 0 }, isError: false };
const firstPage = { limit: K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT, page: 1 };

const pause = () => new Promise((resolve) => setTimeout(resolve, CLAIM_REWARD_QUERY_DELAY));

/** The first campaigns of each kind, and their refresh. Nobody knows yet what a guest could claim now. */
export function useClaimableCampaigns() {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const available = useQueryCampaigns({ ...firstPage, campaignType: 'available', enabled: isLoggedIn });

  // A failure counts as over too, or the other lists would wait for ever.
  const isFirstOver = !isLoggedIn || available.data !== undefined || hasNoAnswer(available);
  // Guests, and customers whose available campaigns are already at hand, start with true and skip
  // the pause. It never goes back to false.
  const [isRestDue, setIsRestDue] = useState(isFirstOver);
  useEffect(() => {
    if (isRestDue || !isFirstOver) return undefined;
    // The third argument is what the timer hands to the setter, so this calls setIsRestDue(true).
    const timer = setTimeout(setIsRestDue, CLAIM_REWARD_QUERY_DELAY, true);
    return () => clearTimeout(timer);
  }, [isRestDue, isFirstOver]);

  const rest = { ...firstPage, enabled: isRestDue };
  const upcoming = useQueryCampaigns({ ...rest, campaignType: isLoggedIn ? 'upcoming' : 'guest-upcoming' });
  const locked = useQueryCampaigns({ ...rest, campaignType: isLoggedIn ? 'locked' : 'guest-locked' });

  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    const first = isLoggedIn ? [await available.refetch()] : [];
    await pause();
    // The available campaigns stand first, so if several refetches fail, theirs is the failure
    // told, and only that one.
    const all = [...first, ...(await Promise.all([upcoming.refetch(), locked.refetch()]))];
    setIsRefreshing(false);
    const failed = all.find(({ isRefetchError }) => isRefetchError);
    if (failed) tellFailure(failed.error, t('error.refresh_failed'));
  };
  return { available: isLoggedIn ? available : none, upcoming, locked, isRefreshing, refresh };
}
