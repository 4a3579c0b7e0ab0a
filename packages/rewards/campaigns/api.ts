import type { Language } from 'packages/i18n';
import type { FetchConfig, SilentFetchConfig } from 'packages/network';

/** How a campaign stands for the customer; a guest's are "locked", "upcoming" and, behind a link, any of them. */
export type RewardCampaignStatus = 'available' | 'locked' | 'upcoming' | 'redeemed' | 'expired';

export type RewardCampaignListType =
  'available' | 'upcoming' | 'guest-upcoming' | 'locked' | 'guest-locked' | 'redeemed';

export type RewardCampaignLabel = { image?: string; text?: string };

/** Texts come in the language that was asked for, dates as ISO 8601. */
export type RewardCampaign = {
  campaign_id: number | string;
  type?: RewardCampaignStatus;
  title?: string;
  desc?: string;
  image_url?: string;
  /** The coins that it is about. */
  labels?: RewardCampaignLabel[];
  /** What the customer has to do first; it locks a campaign of any type. */
  locked_label_text?: string;
  campaign_start_date?: string;
  /** Until when it can be claimed. */
  redeem_coupon_end_date?: string;
  /** Until when the claimed voucher is good. */
  coupon_valid_end_date?: string;
  /** Whether some are left. */
  coupon_available?: boolean;
  is_subscribe_reminder?: boolean;
  /** A raffle is entered, not claimed. */
  is_raffle?: boolean;
  /** Of the claimed vouchers. */
  codes?: string[];
  tnc_link?: string;
};

export type CampaignPage = { data?: RewardCampaign[] | null; total_campaign?: number };
export type CampaignPageParams = {
  campaignType: RewardCampaignListType;
  language?: Language;
  limit?: number;
  page?: number;
};
export type CampaignParams = { id: string; isLoggedIn: boolean; language: Language };

export const getCampaigns = ({
  campaignType,
  language = 'en',
  limit = 10,
  page = 1,
}: CampaignPageParams): FetchConfig<{ data: CampaignPage }> => ({
  url: `/v3/benefit/campaigns/${campaignType}`,
  params: { language, limit, page },
});

export const getCampaign = ({ id, isLoggedIn, language }: CampaignParams): FetchConfig<{ data: RewardCampaign }> => ({
  // Links bring any text.
  url: `/v3/benefit/${isLoggedIn ? 'campaigns' : 'guest-campaigns'}/${encodeURIComponent(id)}`,
  params: { language },
});

/** A look that fails tells the customer nothing. */
export const lookAtCampaign = (params: CampaignParams): SilentFetchConfig<{ data?: RewardCampaign }> => ({
  ...getCampaign(params),
  silent: true,
});

export const claimCampaign = (campaign_id: number | string): FetchConfig => ({
  method: 'PATCH',
  url: '/v3/benefit/campaigns/claim',
  data: { payload: { campaign_id } },
});

export type CampaignReminder = { action: 'subscribe' | 'unsubscribe'; campaignId: number | string };

export const remindCampaign = ({ action, campaignId }: CampaignReminder): FetchConfig => ({
  method: 'POST',
  url: '/v3/benefit/campaigns/remind',
  data: { payload: { action, campaign_id: campaignId } },
  isLookedUp: true,
});
