/*
 * Offers a small question icon that opens a sheet with an explanation and a button to dismiss it.
 * The title doubles as the icon's accessibility label, since the icon has no text for a screen
 * reader.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { BottomSheetService, Button, IconButton, useTheme } from 'packages/tessel-ui';

/** Says what a part of the page means. */
export function Help({ title, text }: { title: string; text: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const explain = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage title={title} text={text}>
          <Button onPress={close}>{t('general.cta.understand')}</Button>
        </SheetMessage>
      ),
    });
  return (
    <IconButton onPress={explain} accessibilityLabel={title}>
      <HelpOutline width={16} height={16} color={colors.inkTertiary} />
    </IconButton>
  );
}
