import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';

/** The authenticator, and a phone number for the other code, come first. */
export function EnableGAuthBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('pro.settings.security.bottom_sheet.title')}
      text={t('pro.settings.security.bottom_sheet.desc')}
    >
      <Button onPress={close} testID="btn-close-gauth-hint">
        {t('pro.settings.security.bottom_sheet.cta')}
      </Button>
    </SheetMessage>
  );
}
