/*
 * Fills a bottom sheet that asks for identity verification before the authenticator can be used.
 * One button leads to the verification, the other puts it off, and both end by calling the `close`
 * that the caller passes in.
 */
import { KYCIcon } from 'modules/user/kyc/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';

/** The authenticator protects an account whose owner is known. */
export function KYCVerifyAccount({ close }: { close: () => void }) {
  const { t } = useTranslation();
  // The sheet is closed as well as left: otherwise it could still lie over the screen that has
  // just been opened.
  const verify = () => {
    void navigationService.navigate('KYCIntroScreen');
    close();
  };
  return (
    <Box px="m" pb="m">
      <Box alignItems="center" mb="m">
        <KYCIcon />
      </Box>
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('account.verify_account.google_authenticator.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
        {t('account.verify_account.google_authenticator.desc')}
      </Text>
      <Button onPress={verify} testID="btn-verify-account">
        {t('account.verify_account.google_authenticator.cta1')}
      </Button>
      <Button variant="text-button" mt="xs" onPress={close} testID="btn-verify-account-later">
        {t('account.verify_account.google_authenticator.cta2')}
      </Button>
    </Box>
  );
}
