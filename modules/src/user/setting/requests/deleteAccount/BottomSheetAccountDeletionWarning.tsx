import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { Rupiah } from './illustrations';

/** There is money in the account. */
export function BottomSheetAccountDeletionWarning({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m">
      <Box alignItems="center">
        <Rupiah />
      </Box>
      <Text variant="h3" textAlign="center" accessibilityRole="header" mt="m">
        {t('delete.first_page.bottom_sheet.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
        {t('delete.first_page.bottom_sheet.desc')}
      </Text>
      <Button onPress={close} testID="btn-close-warning">
        {t('delete.first_page.bottom_sheet.cta')}
      </Button>
    </Box>
  );
}
