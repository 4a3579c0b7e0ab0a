/*
 * Shows the reminder form where the platform has a calendar, and elsewhere an empty state whose
 * button leaves the page. The choice is made before the form mounts, so its permission request
 * doesn't run without a calendar.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { hasCalendar } from 'packages/platform/calendar';
import { useNavigationHeader } from 'packages/tessel-ui';
import { DCACreateReminderForm } from './DCACreateReminderForm';

/** For customers who would rather buy by themselves, and not forget it. */
export default function DCACreateReminderScreen() {
  // The params may be undefined. Spread into the form they then give no props, and its defaults
  // apply: 1000000 rupiah, BTC, weekly.
  const { route, t } = useCommonProps<'DCACreateReminderScreen'>();
  useNavigationHeader({ navigation: useNavigation() });
  const leave = useGoBackOrHome();
  return (
    <ScreenContainer safeAreaTop={false}>
      {hasCalendar ? (
        <DCACreateReminderForm {...route.params} />
      ) : (
        <EmptyState
          title={t('dca.create_reminder.no_calendar.title')}
          text={t('dca.create_reminder.no_calendar.desc')}
          button={t('dca.create_reminder.no_calendar.cta')}
          onPress={leave}
        />
      )}
    </ScreenContainer>
  );
}
