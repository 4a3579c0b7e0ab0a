/*
 * Draws the bell that turns a campaign's reminder on or off. It keeps no state: the parent says
 * whether the reminder is on and carries out the change.
 */
import { useTranslation } from 'packages/i18n';
import { Notification, NotificationOff } from 'packages/icons';
import { IconButton } from 'packages/tessel-ui';
import { useHasPassed } from './useCountdown';

type Props = {
  /**
   * Has to be a readable date; CampaignCard checks that with isDate before it draws the bell.
   */
  campaignStartDate: string;
  handleSubscribeReminder: () => void;
  handleUnsubscribeReminder: () => void;
  isIconDisabled: boolean;
  isSubscribeReminder: boolean;
};

/** The bell of a campaign that is to come; there is nothing to remind of once it has begun. */
export function UpcomingCampaignNotification(props: Props) {
  const { campaignStartDate, handleSubscribeReminder, handleUnsubscribeReminder, isIconDisabled } = props;
  const { isSubscribeReminder: isOn } = props;
  const { t } = useTranslation();
  // Triggers a render of its own when the moment comes, so the bell goes without the parent's
  // help.
  if (useHasPassed(campaignStartDate)) return null;
  // Icon, label and handler all stand for what a press will do, not for the present state: a
  // reminder that is on shows the crossed-out bell.
  const Icon = isOn ? NotificationOff : Notification;
  return (
    <IconButton
      variant="icon-20"
      disabled={isIconDisabled}
      opacity={isIconDisabled ? 0.6 : 1}
      onPress={isOn ? handleUnsubscribeReminder : handleSubscribeReminder}
      accessibilityLabel={t(isOn ? 'reward.cta.reminder_off' : 'reward.cta.reminder_on')}
      testID="btn-campaign-reminder"
    >
      <Icon width={20} height={20} />
    </IconButton>
  );
}
