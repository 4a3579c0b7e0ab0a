/*
 * Lists the campaigns that a logged-in customer has already redeemed, and for a guest, or a
 * customer with none, shows a panel that leads to the claimable ones. The query's state goes
 * through useListOf, whose result is spread over the shared campaignList settings, so loading and
 * empty states are settled before the list draws. The panel's button reports the press and then
 * switches tabs through jumpTo, which comes from the tab view.
 */
import { useAuth } from 'packages/auth';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useWindowDimensions } from 'react-native';
import type { RewardCampaign } from '../campaigns/api';
import { K_INFINITE_CAMPAIGNS_QUERY_LIMIT, noCampaigns, useInfiniteQueryCampaigns } from '../campaigns/queries';
import { CampaignCard } from '../card/CampaignCard';
import {
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_AVAILABLE_REWARDS_BUTTON,
  K_TRACKING_DOVRA_REDEEM_REWARDS_CLICK_MY_REWARDS_ITEMS,
} from '../events';
import { EmptyReward } from './EmptyReward';
import { campaignList, listStates } from './listParts';

type Props = { jumpTo?: (tab: string) => void };

/** What the customer has claimed, with its codes. */
export function MyRewardTab({ jumpTo }: Props) {
  const { isLoggedIn } = useAuth();
  const { logEvent } = useTracking();
  // Without a login the query is disabled, so nothing is asked for a guest.
  const rewards = useInfiniteQueryCampaigns({
    campaignType: 'redeemed',
    enabled: isLoggedIn,
    limit: K_INFINITE_CAMPAIGNS_QUERY_LIMIT,
  });
  // The guest's disabled query is swapped for noCampaigns here, so the list's state does not hang
  // on a request that is never sent.
  const list = useListOf(isLoggedIn ? rewards : noCampaigns, {
    ...listStates,
    empty: <NothingClaimed jumpTo={jumpTo} />,
  });
  const report = ({ campaign_id }: RewardCampaign) =>
    logEvent(K_TRACKING_DOVRA_REDEEM_REWARDS_CLICK_MY_REWARDS_ITEMS, { campaignID: campaign_id });
  return (
    <StyledFlatList
      {...campaignList}
      {...list}
      data={rewards.data}
      renderItem={({ item }) => <CampaignCard campaignDetail={item} onPress={report} />}
    />
  );
}

function NothingClaimed({ jumpTo }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { height } = useWindowDimensions();
  const seeAvailable = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_AVAILABLE_REWARDS_BUTTON);
    // The name must stay equal to the key of the claim tab in RewardScreen. Where no jumpTo was
    // given, the press is reported and nothing moves.
    jumpTo?.('claim_reward');
  };
  // Half the window plus 112 puts the panel near the middle: a window 844 high gives 534.
  return (
    <Box alignItems="center" justifyContent="center" minHeight={height / 2 + 112}>
      <EmptyReward />
      <Text variant="label16" fontFamily="Inter-SemiBold" textAlign="center" mt="l">
        {t('reward.title.not_yet_claimed')}
      </Text>
      <Text color="inkSecondary" textAlign="center" mt="xxxs" mb="l" maxWidth={320}>
        {t('reward.desc.not_yet_claimed')}
      </Text>
      <Button variant="secondary" width={200} onPress={seeAvailable} testID="btn-see-available-rewards">
        {t('reward.cta.not_yet_claimed')}
      </Button>
    </Box>
  );
}
