import { useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth';
import { type QueryState, readPages, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import {
  type CampaignParams,
  getCampaign,
  getCampaigns,
  type RewardCampaign,
  type RewardCampaignListType,
} from './api';
import { useLanguage } from './useLanguage';

export const REWARDS_BENEFIT_CAMPAIGN_QUERY_KEY = 'benefit_campaigns';
export const REWARDS_CAMPAIGN_DETAIL_QUERY_KEY = 'benefit_campaign_detail';
/** How many campaigns of each kind stand on the reward page. */
export const K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT = 3;
/** How many a long list loads at a time. */
export const K_INFINITE_CAMPAIGNS_QUERY_LIMIT = 5;

type ListParams = { campaignType: RewardCampaignListType; limit: number };
type PageParams = ListParams & { page: number };

export const getUseQueryCampaignsKeys = ({ campaignType, limit, page }: PageParams) => [
  REWARDS_BENEFIT_CAMPAIGN_QUERY_KEY,
  { campaignType, limit, page },
];
export const getUseInfiniteQueryCampaigns = ({ campaignType, limit }: ListParams) => [
  'campaigns',
  { campaignType, limit },
];
export const getUseQueryCampaignDetailKeys = ({ id, isLoggedIn, language }: CampaignParams) => [
  REWARDS_CAMPAIGN_DETAIL_QUERY_KEY,
  { id, isLoggedIn, language },
];

/** One page of a list, with the number of all its campaigns. */
export function useQueryCampaigns({ enabled = true, ...list }: PageParams & { enabled?: boolean }) {
  const language = useLanguage();
  const fetch = useFetch(getCampaigns);
  return useQuery({
    queryKey: getUseQueryCampaignsKeys(list),
    queryFn: async () => (await fetch({ ...list, language })).data.data,
    enabled,
  });
}

const pages = readPages(({ campaign_id }: RewardCampaign) => campaign_id);

/** A whole list, read as somebody scrolls. */
export function useInfiniteQueryCampaigns({ enabled = true, ...list }: ListParams & { enabled?: boolean }) {
  const language = useLanguage();
  const fetch = useFetch(getCampaigns);
  return useInfiniteQuery({
    queryKey: getUseInfiniteQueryCampaigns(list),
    queryFn: async ({ pageParam: page }) => (await fetch({ ...list, language, page })).data.data.data,
    ...pages,
    enabled,
  });
}

export function useQueryCampaignDetail(id: string) {
  const { isLoggedIn } = useAuth();
  const language = useLanguage();
  const fetch = useFetch(getCampaign);
  return useQuery({
    queryKey: getUseQueryCampaignDetailKeys({ id, isLoggedIn, language }),
    queryFn: async () => (await fetch({ id, isLoggedIn, language })).data.data,
    enabled: id !== '',
  });
}

/** Reads a campaign again, and sets right what is known already. */
export function useRefreshCampaign() {
  const client = useQueryClient();
  const { isLoggedIn } = useAuth();
  const language = useLanguage();
  return (id: number | string, known: Partial<RewardCampaign> = {}) => {
    const queryKey = getUseQueryCampaignDetailKeys({ id: String(id), isLoggedIn, language });
    client.setQueryData<RewardCampaign>(queryKey, (campaign) => campaign && { ...campaign, ...known });
    return client.invalidateQueries({ queryKey });
  };
}

/** For guests, of whom nothing is asked: they have none. */
export const noCampaigns: QueryState<RewardCampaign[]> = { data: [], isError: false };
