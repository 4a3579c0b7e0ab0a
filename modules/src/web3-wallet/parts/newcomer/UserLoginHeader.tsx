/*
 * Greets a guest and leads to the log-in screen, after giving the caller a chance to prepare for
 * it.
 */
import { UnauthenticatedImage } from 'modules/shared/pictures/UnauthenticatedImage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';

/** Greets those who aren't logged in. These words are the same in both languages. */
export function UserLoginHeader({ onLogIn }: { onLogIn?: () => void }) {
  const { t } = useTranslation();
  // The callback comes before the navigation. NewcomerPage uses it to store the link of the page
  // that was opened, and that has to be in place before the log-in screen takes over.
  const logIn = () => {
    onLogIn?.();
    // Nothing waits for the navigation, and void marks that its result is dropped on purpose.
    void navigationService.navigate('LoginScreen');
  };
  return (
    <Box alignItems="center" px="m" pt="l" pb="xl">
      <UnauthenticatedImage width={92} height={83} />
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" gap="xs" mt="m">
        <Text variant="h3" accessibilityRole="header">
          Welcome to Web3
        </Text>
        <Box bg="subduedWarning" borderRadius="xxs" px="xs" py={2}>
          <Text variant="label10" fontFamily="Inter-SemiBold" color="alertWarning">
            {t('badge.beta.title')}
          </Text>
        </Box>
      </Box>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="m">
        {'Your place for Crypto and NFT. \n All in one secure place!'}
      </Text>
      <Button onPress={logIn} testID="btn-login">
        Login or Register with Dovra Account
      </Button>
    </Box>
  );
}
