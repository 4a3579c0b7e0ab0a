/*
 * Fills a bottom sheet with a title, two bullet points and one button. It holds no state, and its
 * button only calls the `close` it was given, so the form underneath keeps what was typed.
 */
import { Bullets } from 'modules/shared/rows/Bullets';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';

/** Why the exchange asks for the recipient's name and address. */
export function OwnerInstructions({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('send.fatf.bottom_sheet.title')}
      detail={
        <Box mt="m">
          <Bullets of={[t('send.fatf.bottom_sheet.content1'), t('send.fatf.bottom_sheet.content2')]} />
        </Box>
      }
    >
      <Button onPress={close}>{t('send.fatf.bottom_sheet.cta')}</Button>
    </SheetMessage>
  );
}
