/*
 * Shows a sheet about a campaign's reminder, which either confirms that it is on or asks before it
 * is turned off. One flag picks the title, the text and the buttons; the caller does the actual
 * switching through handleTurnOffReminder.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button, MarkedText } from 'packages/tessel-ui';

type Props = {
  close: () => void;
  handleTurnOffReminder?: () => unknown;
  /** Whether the reminder has been turned on; otherwise it asks before it is turned off. */
  isSubscribe: boolean;
};

export function CampaignReminderBottomSheet({ close, handleTurnOffReminder, isSubscribe }: Props) {
  const { t } = useTranslation();
  // Ends the translation keys of both title and text, so each state needs its own pair of them.
  const state = isSubscribe ? 'reminder_on' : 'reminder_off';
  // Starts the switching and closes at once, without waiting for the outcome; the caller has to
  // tell the customer of it.
  const turnOff = () => {
    void handleTurnOffReminder?.();
    close();
  };
  return (
    <SheetMessage
      title={t(`reward.prompt.title.${state}`)}
      detail={
        <MarkedText
          i18nKey={`reward.prompt.desc.${state}`}
          marks={['plain', 'strong']}
          variant="label14"
          color="inkSecondary"
          textAlign="center"
          mt="xs"
        />
      }
    >
      {isSubscribe ? (
        <Button onPress={close} testID="btn-reminder-ok">
          {t('reward.prompt.cta.reminder_on')}
        </Button>
      ) : (
        <>
          <Button variant="danger" onPress={turnOff} testID="btn-reminder-off">
            {t('reward.prompt.cta.reminder_off')}
          </Button>
          <Button variant="text-button" onPress={close} testID="btn-reminder-keep">
            {t('reward.prompt.cta.reminder_off_cancel')}
          </Button>
        </>
      )}
    </SheetMessage>
  );
}
