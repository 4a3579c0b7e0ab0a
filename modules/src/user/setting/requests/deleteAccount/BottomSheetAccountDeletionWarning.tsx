/*
 * Shows the warning that stops a customer on the way to deleting the account. Its one button calls
 * the close it was given and nothing else, so the sheet itself offers no way on to the deletion.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { Rupiah } from './illustrations';

/** There is money in the account. */
export function BottomSheetAccountDeletionWarning({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<Rupiah />}
      title={t('delete.first_page.bottom_sheet.title')}
      text={t('delete.first_page.bottom_sheet.desc')}
    >
      <Button onPress={close} testID="btn-close-warning">
        {t('delete.first_page.bottom_sheet.cta')}
      </Button>
    </SheetMessage>
  );
}
