/*
 * Renders the bottom sheets that end a tax report request without a report on the screen: no
 * report to offer, a mail notice, and no permission to store a file. Each sheet is a SheetMessage
 * with a picture, translated texts and buttons. They keep no state and can't close themselves, so
 * whoever shows one passes closeSheet in.
 */
import { MailIllustration } from 'modules/identity/public';
import { CactusEmptyStateIcon } from 'modules/shared/states/CactusEmptyStateIcon';
import { SheetMessage } from 'packages/components/SheetMessage';
import { DroppedIceCream } from 'packages/components/states/DroppedIceCream';
import { useTranslation } from 'packages/i18n';
import { openAppSettings } from 'packages/platform/settings';
import { Button, MarkedText } from 'packages/tessel-ui';

type Sheet = { closeSheet: () => void };

export function EmptyTaxDataBottomsheet({ closeSheet }: Sheet) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<CactusEmptyStateIcon width={281} height={200} aria-hidden />}
      title={t('account.tax.no_report.title')}
      text={t('account.tax.no_report.desc')}
    >
      <Button onPress={closeSheet}>{t('account.tax.no_report.cta')}</Button>
    </SheetMessage>
  );
}

export function EmailSendLimitReachedBottomsheet({ closeSheet }: Sheet) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<MailIllustration width={180} height={144} />}
      title={t('account.tax.sent.title')}
      text={t('account.tax.sent.desc')}
    >
      <Button onPress={closeSheet}>{t('account.tax.sent.cta2')}</Button>
    </SheetMessage>
  );
}

/**
 * The description goes in as detail rather than text because MarkedText sets the "plain" and
 * "strong" parts of one translation differently. The first button opens the app's settings and
 * doesn't call closeSheet; only the second button does that.
 */
export function PermissionDeniedBottomsheet({ closeSheet }: Sheet) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<DroppedIceCream width={281} height={200} aria-hidden />}
      title={t('account.tax.device_storage.error.title')}
      detail={
        <MarkedText
          color="inkSecondary"
          textAlign="center"
          mt="xs"
          i18nKey="account.tax.device_storage.error.desc"
          marks={['plain', 'strong']}
        />
      }
    >
      <Button onPress={() => void openAppSettings()}>{t('account.tax.device_storage.error.cta1')}</Button>
      <Button variant="text-button" onPress={closeSheet}>
        {t('account.tax.device_storage.error.cta2')}
      </Button>
    </SheetMessage>
  );
}
