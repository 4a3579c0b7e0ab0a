import { useIsFocused } from '@react-navigation/native';
import { useAuth } from 'packages/auth';
import { getHasUserSeenBiometricsPopup, isEnableBiometric, useBiometricSupport } from 'packages/auth/credentials';
import { useRef } from 'react';

/** Whether to offer the unlock by face or finger now. Before there is a PIN, that is left out of the question. */
export function useCanActivateBiometric(isPinLeftOut: boolean) {
  const { isLoggedIn } = useAuth();
  const isFocused = useIsFocused();
  const { data: isSupported } = useBiometricSupport(isPinLeftOut);
  const latest = useRef(false);
  latest.current = isLoggedIn && isFocused && isSupported === true;
  return async (): Promise<boolean> => {
    if (!latest.current) return false;
    const [isOn, isSeen] = await Promise.all([isEnableBiometric(), getHasUserSeenBiometricsPopup()]);
    return !isOn && !isSeen;
  };
}
