/*
 * Confirms a created reminder and offers two ways on: a reset to MainScreen, or the device's
 * calendar, the latter only where there is one. It creates nothing itself; the event arrives in
 * the route params from the form, after the mutation has succeeded.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Ripple } from 'packages/components/loaders';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { Notification } from 'packages/icons';
import { hasCalendar, openCalendarAt } from 'packages/platform/calendar';
import { Button, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_DCA_OPEN_CALENDAR } from 'packages/tracking/events';

/** The reminder is in the customer's calendar. */
export default function DCACreateReminderSuccessScreen() {
  const { navigationService, route, t } = useCommonProps<'DCACreateReminderSuccessScreen'>();
  // The eventId travels in the same params but isn't needed here, because the calendar is opened
  // by date.
  const { event } = route.params;
  const { logEvent } = useTracking();
  const { colors } = useTheme();
  // Logs the press first, then opens the calendar at the start of the first reminder, without
  // waiting for the outcome.
  const openCalendar = () => {
    logEvent(K_TRACKING_DOVRA_DCA_OPEN_CALENDAR, event);
    void openCalendarAt(event.startDate);
  };
  return (
    <ResultScreen
      mark={
        <Ripple color="staticLight">
          <Notification width={42} height={42} color={colors.productPrimary} />
        </Ripple>
      }
      title={t('dca.create_success.title')}
      text={t('dca.create_success.subtitle')}
      testID="dca_create_reminder_success_screen"
    >
      <Button
        buttonColor="staticLight"
        textColor="staticDark"
        onPress={() => void navigationService.reset('MainScreen')}
      >
        {t('dca.create_success.button')}
      </Button>
      {hasCalendar && (
        <Button variant="tertiary" mt="xs" buttonColor="productPrimary" textColor="staticLight" onPress={openCalendar}>
          {t('dca.create_success.button_calendar')}
        </Button>
      )}
    </ResultScreen>
  );
}
