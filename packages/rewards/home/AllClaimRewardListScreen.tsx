/*
 * Lists the campaigns of one kind, taken from the route, under a title and description for that
 * kind. Login decides which list is asked for: guests get their own variants of upcoming and
 * locked campaigns, and nothing is requested for them under available. The query feeds the list's
 * data, while `useListOf` supplies its props for states such as empty.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useAuth } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import type { RouteParams } from 'packages/navigation';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { RewardCampaignListType } from '../campaigns/api';
import { K_INFINITE_CAMPAIGNS_QUERY_LIMIT, noCampaigns, useInfiniteQueryCampaigns } from '../campaigns/queries';
import { CampaignCard } from '../card/CampaignCard';
import { campaignList, listStates, NoCampaigns } from './listParts';

/**
 * Doubles as the list of accepted route values. A route type of `redeemed`, or none at all,
 * matches nothing here and falls back to `available`.
 */
const kinds = ['available', 'upcoming', 'locked'] as const;

/** All campaigns of one kind. */
export default function AllClaimRewardListScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'AllClaimRewardListScreen'>>>();
  const { isLoggedIn } = useAuth();
  useNavigationHeader({ navigation: useNavigation() });
  // Links say what they like.
  const type = kinds.find((kind) => kind === params?.type) ?? 'available';
  // Says which kinds guests may see too; it does not say that the customer is a guest.
  const isForGuests = type === 'upcoming' || type === 'locked';
  // Upcoming and locked load for everyone, available for logged-in customers only.
  const enabled = isForGuests || (type === 'available' && isLoggedIn);
  // A guest who opens `locked` asks for `guest-locked`, a logged-in customer for plain `locked`.
  // The cast is there because the compiler sees the built name as no more than a string.
  const campaigns = useInfiniteQueryCampaigns({
    campaignType: (isForGuests && !isLoggedIn ? `guest-${type}` : type) as RewardCampaignListType,
    enabled,
    limit: K_INFINITE_CAMPAIGNS_QUERY_LIMIT,
  });
  // A query that is not enabled would stay pending without ever fetching, so `noCampaigns` stands
  // in for it here.
  const list = useListOf(enabled ? campaigns : noCampaigns, { ...listStates, empty: <NoCampaigns /> });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledFlatList
        {...campaignList}
        {...list}
        data={campaigns.data}
        renderItem={({ item }) => <CampaignCard campaignDetail={item} />}
        ListHeaderComponent={
          <Box mb="m">
            <Text variant="h3" fontFamily="Inter-SemiBold" accessibilityRole="header">
              {t(`reward.title.${type}`)}
            </Text>
            <Text color="inkSecondary" mt="xxxs">
              {t(`reward.desc.${type}`)}
            </Text>
          </Box>
        }
      />
    </ScreenContainer>
  );
}
