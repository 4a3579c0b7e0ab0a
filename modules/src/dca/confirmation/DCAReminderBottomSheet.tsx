/*
 * Offers to allow notifications, with a picture, a text and two buttons. It holds no state and
 * decides nothing: both presses go straight to the callbacks it was given, so closing the sheet
 * and opening the settings is up to whoever shows it.
 */
import { BellPicture } from 'modules/shared/pictures/BellPicture';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';

/** For customers who would not hear when their plan buys, or can't. */
export function DCAReminderBottomSheet({ onPress, onClose }: { onPress: () => void; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<BellPicture width={184} height={130} />}
      title={t('dca.reminder.title')}
      text={t('dca.reminder.desc')}
    >
      <Button onPress={onPress}>{t('dca.reminder.cta.allow')}</Button>
      <Button variant="text-button" onPress={onClose}>
        {t('general.cta.maybelater')}
      </Button>
    </SheetMessage>
  );
}
