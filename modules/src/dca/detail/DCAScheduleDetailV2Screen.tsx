/*
 * Shows one plan, found by the id in the route. A single summary query feeds the page: Section
 * chooses between placeholder, error, empty state and plan, and Plan lays the result out as a list
 * of purchases with the other sections as its header. The delete button sits in the navigation
 * header and needs just the id, so it doesn't wait for the query.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { Trash } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { BottomSheetService, IconButton, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_VIEW_DCA_DETAIL_SCREEN } from 'packages/tracking/events';
import { useEffect } from 'react';
import { K_TRACKING_DOVRA_PAGE_VIEW_DCA_BASKET_DETAIL_SCREEN } from '../events';
import { useQueryDCASummary } from '../queries';
import type { DCASummary } from '../records';
import { DCAAssetAllocation } from './DCAAssetAllocation';
import { DCADeleteConfirmationBottomSheet } from './DCADeleteConfirmationBottomSheet';
import { DCAOrderRow } from './DCAOrderRow';
import { DCAPlanSettingMenu } from './DCAPlanSettingMenu';
import { DCAScheduleSection } from './DCAScheduleSection';
import { DCATitleSection } from './DCATitleSection';
import { DCATransactionSection } from './DCATransactionSection';
import { DetailShapes } from './DetailShapes';

/** All about one plan: its terms, what it has bought, and the ways to stop, change and delete it. */
export default function DCAScheduleDetailV2Screen() {
  const { colors, route, t } = useCommonProps<'DCAScheduleDetailV2Screen'>();
  const { id } = route.params;
  const { logEvent } = useTracking();
  const summary = useQueryDCASummary({ id });
  const askToDelete = () =>
    void BottomSheetService.show({
      // The sheet gets close to call by itself, as only it knows whether the deletion went
      // through.
      renderContent: ({ close }) => <DCADeleteConfirmationBottomSheet close={close} id={id} />,
    });
  useNavigationHeader({
    navigation: useNavigation(),
    headerRight: (
      <IconButton
        variant="icon-20"
        accessibilityLabel={t('dca.schedule.bottom_sheet.delete.label')}
        onPress={askToDelete}
        testID="btn-delete"
      >
        <Trash color={colors.inkPrimary} />
      </IconButton>
    ),
  });

  const { data } = summary;
  // The view is logged once the plan is there, since its number of assets decides which event it
  // is: two or more make a basket. The effect follows data, so it runs again when the query hands
  // over a different object.
  useEffect(() => {
    if (!data) return;
    logEvent(
      data.assets.length > 1
        ? K_TRACKING_DOVRA_PAGE_VIEW_DCA_BASKET_DETAIL_SCREEN
        : K_TRACKING_DOVRA_PAGE_VIEW_DCA_DETAIL_SCREEN,
    );
  }, [data, logEvent]);

  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={summary}
        loading={<DetailShapes />}
        failed={(retry) => <BasicErrorView retry={retry} />}
        empty={<EmptyState title={t('dca.not_found.label')} />}
      >
        {(plan) => plan && <Plan id={id} plan={plan} />}
      </Section>
    </ScreenContainer>
  );
}

/** An hourly plan has thousands of purchases after a year: only those near the view are drawn. */
function Plan({ id, plan }: { id: string; plan: DCASummary }) {
  // Runs only once there is a plan, as Section's render function mounts this component. refetchAll
  // answers the pull to refresh, and isRefresh drives its spinner.
  const { isRefresh, refetchAll } = useGroupQuery();
  // The sections are the list's header, so they scroll away with the purchases, while the menu
  // stands after the list and stays in view. The index in the key keeps two purchases with the
  // same created_at apart.
  return (
    <>
      <StyledFlatList
        data={plan.orders}
        keyExtractor={({ created_at }, index) => `${created_at}-${index}`}
        renderItem={({ item }) => <DCAOrderRow order={item} />}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        ListHeaderComponent={
          <>
            <DCATitleSection plan={plan} />
            {plan.assets.length > 1 && <DCAAssetAllocation assets={plan.assets} />}
            <DCAScheduleSection purchaseAmount={plan.purchase_amount} schedule={plan.schedule} />
            <DCATransactionSection plan={plan} />
          </>
        }
      />
      <DCAPlanSettingMenu id={id} plan={plan} />
    </>
  );
}
