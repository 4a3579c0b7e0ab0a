/*
 * Lists the customer's plans for all assets, in the order the query has sorted them. Each card
 * brings its own settings, so the screen is left with loading, emptiness and the notification
 * card.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { Button, useNavigationHeader } from 'packages/tessel-ui';
import { DCAHomeLoadingState } from '../home/DCAHomeLoadingState';
import { useQueryDCAPlans } from '../queries';
import { DCANotificationCard } from './DCANotificationCard';
import { DCAScheduleCard } from './DCAScheduleCard';
import { NoPlans } from './NoPlans';

/** All plans with what can be done with each. */
export default function DCAScheduleScreen() {
  const { t } = useCommonProps();
  const plans = useQueryDCAPlans();
  const goBack = useGoBackOrHome();
  useNavigationHeader({ navigation: useNavigation(), title: t('dca.your_schedule.title') });
  // The empty list offers a way back instead of the form, as this screen knows no asset to start a
  // plan for.
  const list = useListOf(plans, {
    loading: <DCAHomeLoadingState />,
    empty: (
      <NoPlans>
        <Button variant="text-button" mt="s" onPress={goBack} testID="btn-set-schedule">
          {t('dca.landing.schedule.empty.cta')}
        </Button>
      </NoPlans>
    ),
  });
  // The notification card is left out only when the list is known to be empty: while `data` is
  // undefined the comparison is false and the card may show.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={plans.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <DCAScheduleCard plan={item} />}
        ListHeaderComponent={plans.data?.length === 0 ? undefined : <DCANotificationCard />}
        {...list}
      />
    </ScreenContainer>
  );
}
