/*
 * Shows three sections of campaigns on one tab: available, upcoming and locked.
 * `useClaimableCampaigns` supplies a query for each kind, and the `kinds` table ties that query to
 * its texts, placeholders and tracking event. Cards appear as the data arrives, while the section
 * footer handles loading, an empty result and the link to the full list. Pressing a card logs it
 * together with its status.
 */
import { RefreshControl } from 'packages/components';
import { SectionList } from 'packages/components/screen/SectionList';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { NavigationService } from 'packages/navigation/checkedNavigationService';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { RewardCampaign } from '../campaigns/api';
import { K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT } from '../campaigns/queries';
import { CampaignCard } from '../card/CampaignCard';
import {
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_AVAILABLE_REWARDS_ITEM,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_ALL_AVAILABLE_REWARDS_BUTTON,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_ALL_LOCKED_REWARDS_BUTTON,
} from '../events';
import { campaignList, NoCampaigns, skeletons } from './listParts';
import { useClaimableCampaigns } from './useClaimableCampaigns';
import { VoucherCodeLabel } from './VoucherCodeLabel';

/**
 * The order here is the order on screen. Each key also names the query, ends the translation keys
 * and becomes the route's `type`, so a new kind has to fit all of these.
 */
const kinds = [
  {
    key: 'available',
    placeholders: 2,
    seeAllEvent: K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_ALL_AVAILABLE_REWARDS_BUTTON,
  },
  { key: 'upcoming', placeholders: 1, seeAllEvent: undefined },
  {
    key: 'locked',
    placeholders: 1,
    seeAllEvent: K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_ALL_LOCKED_REWARDS_BUTTON,
  },
] as const;
type Kind = (typeof kinds)[number];

/**
 * Locked outranks stock. An upcoming campaign has no status of its own here and is reported by its
 * stock.
 */
const statusOf = ({ type, coupon_available }: RewardCampaign) => {
  if (type === 'locked') return 'Not Eligible';
  return coupon_available ? 'Available' : 'Out of Stock';
};

/** What can be claimed now, what soon, and what only by some. */
export function ClaimRewardtab() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // What is left after taking out the refresh parts is looked up by section key below, as in
  // `campaigns.locked`.
  const { isRefreshing, refresh, ...campaigns } = useClaimableCampaigns();
  const report = (campaign: RewardCampaign) =>
    logEvent(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_AVAILABLE_REWARDS_ITEM, {
      campaignID: campaign.campaign_id,
      campaignStatus: statusOf(campaign),
    });
  // A section whose query has no data yet gets an empty array, so its header and footer still
  // show. That lets the footer draw the skeletons, or `NoCampaigns` once an empty answer has come.
  // Sections load independently: one can show cards while another still shows placeholders.
  return (
    <SectionList
      {...campaignList}
      sections={kinds.map((kind) => ({ ...kind, data: campaigns[kind.key].data?.data ?? [] }))}
      stickySectionHeadersEnabled={false}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      ListHeaderComponent={<VoucherCodeLabel />}
      renderSectionHeader={({ section: { key } }) => (
        <Box mb="m">
          <Text variant="h3" accessibilityRole="header">
            {t(`reward.title.${key}`)}
          </Text>
          <Text color="inkSecondary" mt="xxxs">
            {t(`reward.desc.${key}`)}
          </Text>
        </Box>
      )}
      renderItem={({ item }) => <CampaignCard campaignDetail={item} onPress={report} />}
      renderSectionFooter={({ section }) => (
        <Box mb="xl">
          <Section of={campaigns[section.key]} loading={skeletons(section.placeholders)}>
            {({ data, total_campaign }) =>
              data.length ? <SeeAll kind={section} count={total_campaign} /> : <NoCampaigns />
            }
          </Section>
        </Box>
      )}
    />
  );
}

/**
 * Ends a section that has campaigns. `count` is the total reported with the answer, not the number
 * of cards on the tab.
 */
function SeeAll({ kind: { key, seeAllEvent }, count }: { kind: Kind; count: number }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const open = () => {
    // Upcoming has no event, so its list opens without being logged.
    if (seeAllEvent) logEvent(seeAllEvent);
    NavigationService.navigate('AllClaimRewardListScreen', { type: key });
  };
  // The button needs more campaigns than the tab's limit: a total equal to the limit is already
  // shown in full. Locked is the last section and gets no divider after it. The negative margin
  // stretches the divider 16 points further out on both sides.
  return (
    <>
      {count > K_CLAIM_REWARD_TAB_CAMPAIGN_QUERY_LIMIT && (
        <Button variant="text-button" onPress={open} testID={`btn-see-all-${key}`}>
          {t('reward.cta.see_all', { counter: count })}
        </Button>
      )}
      {key !== 'locked' && <Box height={1} bg="canvasOutline" mx={-16} mt="m" />}
    </>
  );
}
