import type { Language } from 'packages/i18n';
import { type FetchConfig, request, silently } from 'packages/network';
import { type Formed, flag, maybe, number, oneOf, or, text } from 'packages/network/form';

/** How a campaign stands for the customer; a guest's are "locked", "upcoming" and, behind a link, any of them. */
export type RewardCampaignStatus = 'available' | 'locked' | 'upcoming' | 'redeemed' | 'expired';

export type RewardCampaignListType =
  'available' | 'upcoming' | 'guest-upcoming' | 'locked' | 'guest-locked' | 'redeemed';

const rewardCampaignLabel = { image: maybe(text), text: maybe(text) };
export type RewardCampaignLabel = Formed<typeof rewardCampaignLabel>;

/** Texts come in the language that was asked for, dates as ISO 8601. */
const rewardCampaign = {
  campaign_id: text,
  type: maybe(oneOf<RewardCampaignStatus>('available', 'locked', 'upcoming', 'redeemed', 'expired')),
  title: maybe(text),
  desc: maybe(text),
  image_url: maybe(text),
  /** The coins that it is about. */
  labels: maybe([rewardCampaignLabel]),
  /** What the customer has to do first; it locks a campaign of any type. */
  locked_label_text: maybe(text),
  campaign_start_date: maybe(text),
  /** Until when it can be claimed. */
  redeem_coupon_end_date: maybe(text),
  /** Until when the claimed voucher is good. */
  coupon_valid_end_date: maybe(text),
  /** Whether some are left. */
  coupon_available: flag,
  is_subscribe_reminder: flag,
  /** A raffle is entered, not claimed. */
  is_raffle: flag,
  /** The codes of the claimed vouchers. */
  codes: maybe([text]),
  tnc_link: maybe(text),
};
export type RewardCampaign = Formed<typeof rewardCampaign>;

/** An empty list is left out. */
const campaignPage = { data: maybe([rewardCampaign]), total_campaign: or(number, 0) };
type CampaignPageParams = {
  campaignType: RewardCampaignListType;
  language?: Language;
  limit?: number;
  page?: number;
};
export type CampaignParams = { id: string; isLoggedIn: boolean; language: Language };

export const getCampaigns = ({ campaignType, language = 'en', limit = 10, page = 1 }: CampaignPageParams) =>
  request({
    url: `/v3/benefit/campaigns/${campaignType}`,
    params: { language, limit, page },
    answer: { data: campaignPage },
  });

export const getCampaign = ({ id, isLoggedIn, language }: CampaignParams) =>
  request({
    // Links bring any text.
    url: `/v3/benefit/${isLoggedIn ? 'campaigns' : 'guest-campaigns'}/${encodeURIComponent(id)}`,
    params: { language },
    answer: { data: rewardCampaign },
  });

/** A look that fails tells the customer nothing. */
export const lookAtCampaign = (params: CampaignParams) => silently(getCampaign(params));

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
