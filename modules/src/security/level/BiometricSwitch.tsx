/*
 * Shows the stored biometric setting as a switch and flips it after a successful biometric check.
 * The switch keeps its own copy of the setting, read once on mount and updated after each change.
 */
import { SwitchRow } from 'modules/shared/header/SwitchRow';
import { disableBiometric, enableBiometric, isEnableBiometric, useBiometricSupport } from 'packages/auth/credentials';
import { useTranslation } from 'packages/i18n';
import { useEffect, useState } from 'react';
import { useAuthenticateBiometricModal } from '../pin/useAuthenticateBiometricModal';

/** The unlock by face or finger. Its owner confirms each change in the same way. */
export function BiometricSwitch() {
  const { t } = useTranslation();
  const { data: isSupported } = useBiometricSupport();
  const authenticate = useAuthenticateBiometricModal();
  // Off until the stored setting has been read, which happens asynchronously.
  const [isOn, setIsOn] = useState(false);
  useEffect(() => void isEnableBiometric().then(setIsOn), []);

  const toggle = async () => {
    try {
      // A rejection, such as a cancelled prompt, leaves both setting and switch as they were.
      await authenticate();
    } catch {
      return;
    }
    // The setting is stored first, so the switch does not move if storing fails.
    await (isOn ? disableBiometric() : enableBiometric());
    setIsOn(!isOn);
  };

  // While support is still unknown the value is undefined, and the row stays enabled without the
  // notice.
  const isRefused = isSupported === false;
  return (
    <SwitchRow
      title={t('biometrics.switch_text')}
      description={isRefused ? t('biometrics.switch_unavailable.desc') : undefined}
      isOn={isOn}
      disabled={isRefused}
      onPress={() => void toggle()}
      testID="switch-biometric"
    />
  );
}
