import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';

/** The authenticator, and a phone number for the other code, come first. */
export function EnableGAuthBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('pro.settings.security.bottom_sheet.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
        {t('pro.settings.security.bottom_sheet.desc')}
      </Text>
      <Button onPress={close} testID="btn-close-gauth-hint">
        {t('pro.settings.security.bottom_sheet.cta')}
      </Button>
    </Box>
  );
}
