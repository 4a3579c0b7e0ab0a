/*
 * Shows the day of an event, how far off it is, and a button for its reminder. The button keeps no
 * state of its own: it is drawn from the reminder in the event's query, and a press starts a
 * mutation that makes that query load again. Guests get the login sheet instead of a mutation.
 */
import { BottomSheetAuthGuardContent } from 'modules/identity/public';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { CheckCircleFilled } from 'packages/icons';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import type { CryptoEventReminder } from './api';
import { Help } from './help';
import { useMutateReminder } from './queries';

const DAY_MS = 86_400_000;

type Props = { date: string; id: number | string; reminder?: CryptoEventReminder };

/** When it is, and whether the exchange shall tell the customer then. */
export function EventReminder({ date, id, reminder }: Props) {
  const { t, i18n } = useTranslation();
  const language = i18n.language;
  const start = new Date(date);
  // Truncation goes towards zero, so less than a full day either way counts as 0. A start 36 hours
  // ahead gives 1, 5 hours ahead or 5 hours ago gives 0 and reads as today, and 30 hours ago gives
  // -1, which hides the line.
  const days = Math.trunc((start.getTime() - Date.now()) / DAY_MS);
  return (
    <Box gap="xxxs">
      <Box flexDirection="row" alignItems="center">
        <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header">
          {t('discover.events.label.when')}
        </Text>
        <Help title={t('discover.events.popup.title.time')} text={t('discover.events.popup.desc.time')} />
      </Box>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="s"
        p="m"
        borderWidth={1}
        borderColor="canvasOutline"
        borderRadius="s"
      >
        <Box flex={1}>
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {`${String(start.getDate()).padStart(2, '0')} ${getMonthName(start.getMonth(), language)} ${start.getFullYear()}`}
          </Text>
          {days >= 0 && (
            <Text variant="label12" color="inkSecondary">
              {days > 0 ? t('discover.events.label.time', { count: days }) : t('discover.events.label.today')}
            </Text>
          )}
        </Box>
        {reminder?.visible && <ReminderButton id={id} isOn={reminder.active === true} />}
      </Box>
    </Box>
  );
}

function ReminderButton({ id, isOn }: { id: Props['id']; isOn: boolean }) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  // Pending lasts until the event has been fetched again, so the button can't be pressed while its
  // state is out of date.
  const { mutate, isPending } = useMutateReminder({ id });
  const press = () => {
    if (isLoggedIn) return mutate(!isOn);
    // This press changes no reminder; the sheet is handed nothing but the means to close itself.
    void BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetAuthGuardContent close={close} /> });
  };
  return (
    <Button
      variant="text-button"
      disabled={isPending}
      textColor={isOn ? 'inkSuccess' : 'primaryPrimary'}
      Icon={isOn ? CheckCircleFilled : undefined}
      iconProps={{ width: 14, height: 14 }}
      reverseIcon
      onPress={press}
    >
      {t(isOn ? 'discover.events.reminder_on.cta' : 'discover.events.reminder.cta')}
    </Button>
  );
}
