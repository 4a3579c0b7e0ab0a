/*
 * Lays out the detail page of a campaign: banner, labels, title, availability, description, dates,
 * the action or the claimed codes, a note and the terms. The campaign's `type` steers nearly all
 * of it, and a change of type redraws the page with other parts. The minutes to the start are
 * worked out once and passed to both the button and the note. Alongside the drawing, the component
 * reports views to tracking and asks for fresh data when an upcoming campaign's start has passed.
 */
import { useTranslation } from 'packages/i18n';
import { Notification } from 'packages/icons';
import { useAskUntil } from 'packages/network';
import { Box, Image, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { RewardCampaign } from '../campaigns/api';
import { useRefreshCampaign } from '../campaigns/queries';
import { BANNER_RATIO } from '../card/CampaignCard';
import { CampaignAvailabilityLabel, CampaignTokenLabelList, LockedTokenLabel } from '../card/labels';
import { useHasPassed } from '../card/useCountdown';
import { VoucherClipboard } from '../codes/VoucherClipboard';
import {
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_DETAILS_CLICK_COPY_VIEW_ALL_BUTTON,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_REWARDS_DETAILS_PAGE,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_UPCOMING_CAMPAIGN,
} from '../events';
import { CampaignButton } from './CampaignButton';
import { CampaignDates } from './CampaignDates';
import { CampaignTerms } from './CampaignTerms';
import { MINUTES_OF_COUNTDOWN, useMinutesToStart } from './minutesToStart';

type Props = { campaign: RewardCampaign };

export function CampaignDetail({ campaign }: Props) {
  const { t } = useTranslation();
  const { campaign_id, type, title, coupon_available, tnc_link } = campaign;
  // Memoised on the start date, so this number does not tick down while the page stays open. The
  // running clock is in `CampaignCountdownButton`.
  const minutesToStart = useMinutesToStart(campaign);
  const isRedeemed = type === 'redeemed';
  const isLocked = type === 'locked';
  useViewReport(campaign);
  const hasBegun = useHasPassed(campaign.campaign_start_date ?? '');
  const refresh = useRefreshCampaign();
  // True while the start has passed but the data at hand still says `upcoming`. Once a refresh
  // brings another type, the condition turns false and the button and note follow the new type.
  useAskUntil(type === 'upcoming' && hasBegun, () => refresh(campaign_id));
  // A locked campaign has its banner faded to 0.7, with the lock label laid over the whole image
  // and centred vertically. A redeemed one shows its codes in place of the button and drops the
  // availability label. The terms and their dividing line appear only where there is a link.
  return (
    <>
      <Box>
        <Image
          source={{ uri: campaign.image_url }}
          contentFit="cover"
          style={[styles.banner, isLocked && styles.faint]}
        />
        {isLocked && (
          <Box style={StyleSheet.absoluteFill} justifyContent="center">
            <LockedTokenLabel lockedLabelText={campaign.locked_label_text} />
          </Box>
        )}
      </Box>
      <Box p="m" gap="m">
        <CampaignTokenLabelList labels={campaign.labels} />
        <Text variant="h2" numberOfLines={2} accessibilityRole="header">
          {title}
        </Text>
        {!isRedeemed && <CampaignAvailabilityLabel campaignType={type} couponAvailable={coupon_available} />}
        <Box>
          <Text variant="label12" color="inkTertiary">
            {t('reward.label.voucher_description')}
          </Text>
          <Text mt="xxxs">{campaign.desc}</Text>
        </Box>
        <CampaignDates campaign={campaign} />
        {isRedeemed ? (
          <ClaimedCodes campaign={campaign} />
        ) : (
          <CampaignButton campaign={campaign} minutesToStart={minutesToStart} />
        )}
        <Note campaign={campaign} minutesToStart={minutesToStart} />
      </Box>
      {tnc_link ? (
        <Box mx="m" pt="m" borderTopWidth={1} borderColor="canvasOutline">
          <CampaignTerms address={tnc_link} />
        </Box>
      ) : null}
    </>
  );
}

/** A raffle has none. */
const ClaimedCodes = ({ campaign: { campaign_id, codes, title } }: Props) =>
  codes?.length ? (
    <VoucherClipboard
      campaignId={String(campaign_id)}
      codes={codes}
      title={title}
      trackingEvent={K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_DETAILS_CLICK_COPY_VIEW_ALL_BUTTON}
    />
  ) : null;

/** Why there is nothing to press yet. */
function Note({ campaign, minutesToStart }: Props & { minutesToStart: number }) {
  const { t } = useTranslation();
  const { type, is_raffle, is_subscribe_reminder } = campaign;
  const say = (key: string) => (
    <Text variant="label12" color="inkSecondary" textAlign="center">
      {t(key)}
    </Text>
  );
  // Locked is settled first, so the start date plays no part in its note. A raffle speaks of
  // entering, other campaigns of claiming.
  if (type === 'locked') return say(is_raffle ? 'reward.cta.desc.cannot_enter' : 'reward.cta.desc.cannot_claim');
  if (type !== 'upcoming' || minutesToStart <= MINUTES_OF_COUNTDOWN) return null;
  // Without a reminder the customer gets a plain line of text; with one set, the highlighted
  // banner below confirms it.
  if (!is_subscribe_reminder) return say('reward.label.upcoming.check_t&c');
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" bg="subduedWarning" borderRadius="xs" px="s" py="xs">
      <Notification width={16} height={16} aria-hidden />
      <Text variant="label12" numberOfLines={2} flex={1}>
        {t('reward.banner.upcoming.reminder')}
      </Text>
    </Box>
  );
}

/**
 * Being redeemed or locked outranks stock: a redeemed campaign with no coupons left is reported as
 * `Redeemed`. Upcoming campaigns do not get this far, since `useViewReport` logs them under
 * another event.
 */
const statusOf = ({ type, coupon_available }: RewardCampaign) => {
  if (type === 'redeemed') return 'Redeemed';
  if (type === 'locked') return 'Not Eligible';
  return coupon_available ? 'Available' : 'Out Of Stock';
};

/** Again whenever it stands otherwise than before. */
function useViewReport(campaign: RewardCampaign) {
  const { logEvent } = useTracking();
  const { campaign_id, type, coupon_available } = campaign;
  // An effect event sees the campaign of the latest render, so the effect can leave the id and the
  // rest of the campaign out of its dependencies.
  const report = useEffectEvent(() => {
    const campaignID = String(campaign_id);
    if (type === 'upcoming') {
      logEvent(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_UPCOMING_CAMPAIGN, { campaignID });
    } else {
      const campaignStatus = statusOf(campaign);
      logEvent(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_REWARDS_DETAILS_PAGE, { campaignID, campaignStatus });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say when to report
  useEffect(() => report(), [type, coupon_available]);
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: BANNER_RATIO },
  faint: { opacity: 0.7 },
});
