import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { UnauthenticatedImage } from './UnauthenticatedImage';

/** Invites a guest who touched something that needs an account. */
export function BottomSheetAuthGuardContent({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const open = (route: 'RegisterScreen' | 'LoginScreen') => () => {
    close();
    void navigationService.navigate(route);
  };
  return (
    <Box px="m" pb="m" gap="xs">
      <Box alignItems="center" mb="xs">
        <UnauthenticatedImage />
      </Box>
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('earn.wallet_tab.not_logged_in.tray.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mb="m">
        {t('earn.wallet_tab.not_logged_in.tray.desc')}
      </Text>
      <Button onPress={open('RegisterScreen')} testID="btn-tray-register">
        {t('earn.wallet_tab.not_logged_in.tray.cta1')}
      </Button>
      <Button variant="secondary" onPress={open('LoginScreen')} testID="btn-tray-login">
        {t('earn.wallet_tab.not_logged_in.tray.cta2')}
      </Button>
    </Box>
  );
}
