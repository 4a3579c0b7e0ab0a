/*
 * Lists the plans that buy the asset named in the route, under a link to the simulation and above
 * a button for a new plan. The code from the route steers the query, the title, the tracking and
 * the screens opened from here. Plans that are still unknown are kept apart from plans known to be
 * none, and the empty view, its event and the button depend on that difference.
 */
import { useNavigation } from '@react-navigation/native';
import { InAppAnnouncementCard } from 'modules/announcements/public';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth/useAuth';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { ChevronRight, DCA } from 'packages/icons';
import { hasNoAnswer } from 'packages/network';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_DCA_CLICK_CREATE_NEW_PLAN,
  K_TRACKING_DOVRA_PAGE_DCA_VIEW_EMPTY_DCA_PAGE,
} from 'packages/tracking/events';
import { useEffect, useState } from 'react';
import { DCAScreensRightHeaderIcon } from '../DCAScreensRightHeaderIcon';
import { DCAHomeLoadingState } from '../home/DCAHomeLoadingState';
import { useQueryDCAPlansAssets } from '../queries';
import { DCAScheduleCard } from './DCAScheduleCard';
import { NoPlans } from './NoPlans';

/** The customer's plans that buy one asset. */
export default function DCAScheduleDetailScreen() {
  const { navigationService, route, t } = useCommonProps<'DCAScheduleDetailScreen'>();
  // The code is part of the query key, so "btc" and "BTC" must become one spelling to share a
  // cached answer.
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  const { logEvent } = useTracking();
  const { isLoggedIn } = useAuth();
  const answer = useQueryDCAPlansAssets({ name: currencyGroup });
  // A guest has none, and needn't ask for them.
  const plans = { ...answer, data: isLoggedIn ? answer.data?.dca_plans : [] };
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('dca.asset_page.header', { currency: currencyGroup }),
    headerRight: <DCAScreensRightHeaderIcon />,
  });

  // False while `data` is undefined, so a slow answer isn't taken for an empty list. A guest's
  // list is empty at once.
  const isEmpty = plans.data?.length === 0;
  // Logged when the list turns out empty, not on every render. Deleting the last plan while the
  // screen is open logs it too.
  useEffect(() => {
    if (isEmpty) logEvent(K_TRACKING_DOVRA_PAGE_DCA_VIEW_EMPTY_DCA_PAGE, { tokenAsset: currencyGroup });
  }, [isEmpty, currencyGroup, logEvent]);

  // Unlike `!isEmpty`, this is also false while the plans are unknown.
  const hasPlans = Boolean(plans.data?.length);
  // The event is for customers without a plan here; it is also logged when the plans couldn't be
  // loaded. The form opens either way.
  const create = () => {
    if (!hasPlans) logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_CREATE_NEW_PLAN);
    void navigationService.push('DCACreateScreen', { currencyGroup });
  };
  // The button waits for the plans, since its look and its event depend on them. Once
  // `hasNoAnswer` holds it works again, so a failed load doesn't keep anyone from creating a plan.
  // The props of `useListOf` are spread last and win over those of the same name before them.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={plans.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <DCAScheduleCard plan={item} />}
        ListHeaderComponent={
          <>
            <SimulationLink currencyGroup={currencyGroup} />
            {plans.data?.some((plan) => plan.is_under_maintenance) && <Maintenance currencyGroup={currencyGroup} />}
            {hasPlans && (
              <Text variant="label12" color="inkTertiary" px="m" pb="s">
                {t('dca.your_schedule.title')}
              </Text>
            )}
          </>
        }
        {...useListOf(plans, { loading: <DCAHomeLoadingState />, empty: <NoPlans /> })}
      />
      <Box borderTopWidth={1} borderColor="outline" px="m" py="s">
        <Button
          variant={hasPlans ? 'secondary' : 'primary'}
          disabled={plans.data === undefined && !hasNoAnswer(plans)}
          onPress={create}
          testID="btn-dca-create"
        >
          {t('dca.asset_page.empty.cta')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

/**
 * Needs just the code, so it doesn't depend on the plans having loaded.
 */
function SimulationLink({ currencyGroup }: { currencyGroup: string }) {
  const { colors, navigationService, t } = useCommonProps();
  return (
    <TouchableCard
      gap="xs"
      m="m"
      onPress={() => void navigationService.push('DCACalculatorScreen', { currencyGroup })}
      testID="btn-dca-schedule-detail"
    >
      <DCA width={20} height={20} color={colors.inkPrimary} aria-hidden />
      <Text flex={1}>{t('dca.simulation.header', { currency: currencyGroup })}</Text>
      <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />
    </TouchableCard>
  );
}

/**
 * Shown once above the list, however many plans are affected; their own cards can't be pressed
 * meanwhile.
 */
function Maintenance({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useCommonProps();
  // Kept in this component, so the notice is closed again whenever it is mounted anew.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Box px="m" pb="m">
      <InAppAnnouncementCard
        type="general"
        title={t('dca.maintenance_announcement.title', { currency: currencyGroup })}
        content={t('dca.maintenance_announcement.desc')}
        minHeight={90}
        isOpen={isOpen}
        onToggle={() => setIsOpen(!isOpen)}
      />
    </Box>
  );
}
