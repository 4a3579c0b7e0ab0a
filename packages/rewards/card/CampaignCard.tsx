/*
 * Turns one campaign into a card whose parts depend on its type and its lock text. A few flags are
 * worked out first, and the markup then picks times, labels, codes or bell by them. An upcoming
 * campaign counts towards its start, a claimable one towards its claim deadline, and a redeemed
 * one states how long its voucher is good. The state of the bell comes from the campaign itself,
 * while useCardReminder supplies what a press on it does and whether a change is still running.
 */
import { NavigationService } from 'packages/navigation/checkedNavigationService';
import { Box, Image, MarkedText, Text, TouchableOpacity } from 'packages/tessel-ui';
import { getFormattedDate } from 'packages/utils/getFormattedDate';
import { StyleSheet } from 'react-native';
import type { RewardCampaign } from '../campaigns/api';
import { isDate } from '../campaigns/dates';
import { useLanguage } from '../campaigns/useLanguage';
import { VoucherClipboard } from '../codes/VoucherClipboard';
import { K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_COPY_VIEW_ALL_BUTTON } from '../events';
import { CampaignRemainingTime } from './CampaignRemainingTime';
import { CampaignAvailabilityLabel, CampaignTokenLabelList, LockedTokenLabel } from './labels';
import { UpcomingCampaignNotification } from './UpcomingCampaignNotification';
import { useCardReminder } from './useCardReminder';

/** Width to height of every campaign's picture. */
export const BANNER_RATIO = 2.12;

/** Any fainter, and many couldn't read what has run out. */
const FAINT = 0.7;

type Props = {
  campaignDetail: RewardCampaign;
  /** Runs when the campaign has been opened. */
  onPress?: (campaign: RewardCampaign) => void;
};

/** A campaign in a list. Bell and voucher codes stand beside what opens it, so that each is a control of its own. */
export function CampaignCard({ campaignDetail: campaign, onPress }: Props) {
  // The type may be absent. Unless a lock text is set, none of the flags below then holds, and the
  // card shows little more than picture and title.
  const { campaign_id, type, title, codes, coupon_available, coupon_valid_end_date } = campaign;
  const language = useLanguage();
  // Called for every card, though only an upcoming one draws the bell, because a hook can't depend
  // on a condition.
  const reminder = useCardReminder(campaign);

  const isUpcoming = type === 'upcoming';
  const isRedeemed = type === 'redeemed';
  const isExpired = type === 'expired';
  // Two sources for one state: the type itself, or a text about what must be done first. An
  // upcoming campaign with such a text is therefore locked and upcoming at once: it gets the shade
  // and the coin labels, but still counts towards its start date.
  const isLocked = type === 'locked' || Boolean(campaign.locked_label_text);
  // Locked campaigns are included, so that a customer sees the coins, the deadline and the
  // availability before the condition is met.
  const isClaimable = type === 'available' || isLocked;

  // Navigation comes first and onPress after it, so a caller's callback can't hold up the opening.
  // The language goes along as a route parameter, as the detail screen accepts one.
  const open = () => {
    NavigationService.navigate('CampaignDetailScreen', { id: campaign_id, language });
    onPress?.(campaign);
  };
  // Fading applies to the whole card but doesn't disable it: an expired or sold-out campaign still
  // opens. The bell is positioned over the lower right corner, which is why the row of an upcoming
  // campaign keeps extra padding on the right. Codes need a list with at least one entry, since
  // VoucherClipboard would draw a box for a single code even from an empty list.
  return (
    <Box
      bg="canvasPrimary"
      borderWidth={1}
      borderColor="canvasOutline"
      borderRadius="s"
      mb="m"
      shadowVariant="shadowS"
      opacity={isExpired || !coupon_available ? FAINT : 1}
      testID="campaign-card"
    >
      <TouchableOpacity onPress={open} testID={`btn-campaign-${campaign_id}`}>
        <Box>
          <Image source={{ uri: campaign.image_url }} contentFit="cover" style={styles.banner} />
          {isLocked && (
            <Box style={[StyleSheet.absoluteFill, styles.banner, styles.shade]} justifyContent="center">
              <LockedTokenLabel lockedLabelText={campaign.locked_label_text} />
            </Box>
          )}
        </Box>
        <Box p="m" gap="xs">
          {isClaimable && <CampaignTokenLabelList labels={campaign.labels} />}
          <Text variant="label16" fontFamily="Inter-SemiBold">
            {title}
          </Text>
          {isRedeemed && isDate(coupon_valid_end_date) && (
            <MarkedText
              i18nKey="reward.label.validity_period"
              values={getFormattedDate(new Date(coupon_valid_end_date), language)}
              marks={['plain', 'strong']}
              variant="label12"
            />
          )}
          {isExpired && <CampaignAvailabilityLabel campaignType={type} couponAvailable={coupon_available} />}
          {(isClaimable || isUpcoming) && (
            <Box
              flexDirection="row"
              flexWrap="wrap"
              alignItems="center"
              minHeight={24}
              pr={isUpcoming ? 'xxxl' : 'none'}
            >
              <CampaignRemainingTime
                campaignId={campaign_id}
                type={type}
                targetDate={isUpcoming ? campaign.campaign_start_date : campaign.redeem_coupon_end_date}
              />
              {!isUpcoming && (
                <>
                  <DotDivider />
                  <CampaignAvailabilityLabel campaignType={type} couponAvailable={coupon_available} />
                </>
              )}
            </Box>
          )}
        </Box>
      </TouchableOpacity>
      {isRedeemed && codes?.length ? (
        <Box px="m" pb="m">
          <VoucherClipboard
            campaignId={campaign_id}
            codes={codes}
            title={title}
            trackingEvent={K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_COPY_VIEW_ALL_BUTTON}
          />
        </Box>
      ) : null}
      {isUpcoming && isDate(campaign.campaign_start_date) && (
        <Box position="absolute" right={8} bottom={10}>
          <UpcomingCampaignNotification
            campaignStartDate={campaign.campaign_start_date}
            handleSubscribeReminder={reminder.turnOn}
            handleUnsubscribeReminder={reminder.askToTurnOff}
            isIconDisabled={reminder.isProcessing}
            isSubscribeReminder={campaign.is_subscribe_reminder ?? false}
          />
        </Box>
      )}
    </Box>
  );
}

const DotDivider = () => <Box width={4} height={4} bg="inkTertiary" borderRadius="s" mx="xs" />;

/**
 * Picture and shade both use the banner style, so the shade covers the picture exactly, rounded
 * corners included. The height follows from the width: a card 212 wide has a banner 100 high.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: BANNER_RATIO, borderTopLeftRadius: 11, borderTopRightRadius: 11 },
  shade: { backgroundColor: 'rgba(0,0,0,0.4)' },
});
