/*
 * Tries out the biometric functions of the phone by hand. On mounting it asks which kinds the
 * phone has and shows the first as a number, next to whether biometrics are supported. The other
 * rows clear the stored biometric data or start an authentication through the modal's ref, and
 * report the outcome in a snackbar.
 */
import { useNavigation } from '@react-navigation/native';
import { AuthenticateBiometricModal, type BiometricModal } from 'modules/security/pin/useAuthenticateBiometricModal';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { clearBiometricData, useBiometricSupport } from 'packages/auth/credentials';
import { ScreenContainer } from 'packages/components';
import { getBiometricKinds } from 'packages/platform/biometrics';
import { SnackbarService, useNavigationHeader } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { useEffect, useRef, useState } from 'react';

/** As phones number them. */
const NUMBERS = { fingerprint: 1, face: 2, iris: 3 };

export default function DebugBiometricAuth() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Biometric Auth' });
  const { save } = useClipboard();
  const { data: isSupported } = useBiometricSupport();
  // Shows 1 until the phone has answered, and goes on showing it if the phone names no kind.
  const [type, setType] = useState(NUMBERS.fingerprint);
  const modal = useRef<BiometricModal>(null);

  useEffect(() => {
    // Only the first kind counts: a list of face and iris gives 2, and an empty list leaves the
    // state as it was.
    void getBiometricKinds().then(([kind]) => kind && setType(NUMBERS[kind]));
  }, []);

  // The message waits for the clearing, so it doesn't appear if that fails.
  const clear = async () => {
    await clearBiometricData();
    SnackbarService.show({ description: 'cleared' });
  };
  // A rejection is an expected outcome here: its reason is turned into JSON, copied to the
  // clipboard and shown in the danger style.
  const authenticate = async () => {
    try {
      await modal.current?.authenticate();
      SnackbarService.show({ description: 'success' });
    } catch (reason) {
      const text = JSON.stringify(reason);
      await save(text);
      SnackbarService.show({ description: text, type: 'danger' });
    }
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <AuthenticateBiometricModal ref={modal} />
      <SettingsListRow>{`Biometric Type: ${type}`}</SettingsListRow>
      <SettingsListRow>{`Biometric Support: ${isSupported || ''}`}</SettingsListRow>
      <SettingsListRow onPress={() => void clear()}>Clear biometric data</SettingsListRow>
      <SettingsListRow onPress={() => void authenticate()}>Try authenticate biometric</SettingsListRow>
      <SettingsListRow onPress={() => void clear()}>Clear biometric data</SettingsListRow>
    </ScreenContainer>
  );
}
