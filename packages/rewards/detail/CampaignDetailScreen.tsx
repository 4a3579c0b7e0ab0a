/*
 * Loads the campaign named by the route and shows its detail page in a scroll view that can be
 * pulled to refresh. `Section` chooses between skeleton, error view and content according to the
 * state of the query, so `CampaignDetail` is drawn with a campaign at hand. The error view takes
 * its retry from the same `useGroupQuery` hook as the pull to refresh here.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import type { RouteParams } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useQueryCampaignDetail } from '../campaigns/queries';
import { CampaignDetail } from './CampaignDetail';
import { FailedToLoadErrorView } from './FailedToLoadErrorView';
import { SkeletonLoadingCampaignDetail } from './SkeletonLoadingCampaignDetail';

/** One campaign with its terms, and what can be done with it. */
export default function CampaignDetailScreen() {
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'CampaignDetailScreen'>>>();
  const { isRefresh, refetchAll } = useGroupQuery();
  // The id is turned into a string, the form in which the claim button also passes it to its
  // request and to this route.
  const query = useQueryCampaignDetail(String(params.id));
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section of={query} loading={<SkeletonLoadingCampaignDetail />} failed={() => <FailedToLoadErrorView />}>
        {(campaign) => (
          <StyledScrollView
            showsVerticalScrollIndicator={false}
            refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
          >
            <CampaignDetail campaign={campaign} />
          </StyledScrollView>
        )}
      </Section>
    </ScreenContainer>
  );
}
