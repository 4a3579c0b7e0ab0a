/*
 * Offers biometric unlock and has three ways out: switched on, failed or put off. All of them pass
 * through leave, which moves on and then shows a snackbar for the outcome. The hardware back
 * button moves on as well, but without a snackbar. Activation first asks for the face or finger
 * through the modal held in prompt, and only then enables the unlock.
 */
import { useRoute } from '@react-navigation/native';
import { enableBiometric, useBiometricType } from 'packages/auth/credentials';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { RouteParams } from 'packages/navigation/routes';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { AuthenticateBiometricModal, type BiometricModal } from '../pin/useAuthenticateBiometricModal';
import { showBiometricSnackbar } from './showBiometricSnackbar';
import { useBiometricContent } from './useBiometricContent';

/** Offers the unlock by face or finger right after a PIN was chosen. Where it goes on is for its opener to say. */
export default function ActivateBiometricScreen() {
  const { t } = useTranslation();
  // The page can be opened without parameters, and then onBack is undefined.
  const { onBack } = (useRoute().params ?? {}) as NonNullable<RouteParams['ActivateBiometricScreen']>;
  const type = useBiometricType() ?? '';
  const { biometricText, illustration } = useBiometricContent();
  const width = useColumnWidth();
  const prompt = useRef<BiometricModal>(null);

  const goOn = useRef<() => void>(undefined);
  // Set anew on each render, so the back listener, which is added only once, still calls the
  // latest onBack. Without an onBack, navigation resets to the feature stack.
  goOn.current = () => void (typeof onBack === 'function' ? onBack() : navigationService.resetToFeatureStack());
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goOn.current?.();
      // Tells React Native that the press is dealt with; otherwise the default step back would
      // follow as well.
      return true;
    });
    return () => subscription.remove();
  }, []);

  const leave = (outcome: 'success' | 'failed' | 'later') => {
    // Navigation comes first, so the snackbar is asked for after the move to the next page has
    // begun.
    goOn.current?.();
    showBiometricSnackbar(outcome, t);
  };
  const activate = async () => {
    try {
      await prompt.current?.authenticate();
    } catch {
      // A rejected prompt ends here: nothing is enabled, and the customer still goes on.
      return leave('failed');
    }
    // Awaited, so that success is announced only after enabling has finished.
    await enableBiometric();
    leave('success');
  };

  // The illustration's box is 0.8 times as high as it is wide: a column of 400 gives 368 by 294.4.
  const picture = width - 32;
  return (
    <ScreenContainer testID="activate_biometric_screen" px="m" pb="m">
      <StyledScrollView contentContainerStyle={{ flexGrow: 1, gap: 8, paddingTop: 24 }}>
        <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5}>
          {biometricText.title[type]}
        </Text>
        <Text variant="label14" color="inkSecondary">
          {biometricText.description[type]}
        </Text>
        <Box flex={1} alignItems="center" justifyContent="center">
          <Box width={picture} height={picture * 0.8}>
            {illustration[type]}
          </Box>
        </Box>
      </StyledScrollView>
      <Button onPress={() => void activate()} testID="btn_activate_biometric">
        {t('biometrics.bottomsheet.primarybutton')}
      </Button>
      <Button variant="tertiary" onPress={() => leave('later')} testID="btn_skip_biometric" mt="xs">
        {t('biometrics.bottomsheet.secondarybutton')}
      </Button>
      <AuthenticateBiometricModal ref={prompt} />
    </ScreenContainer>
  );
}
