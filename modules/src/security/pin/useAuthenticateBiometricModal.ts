import { getPinUsingBiometric } from 'packages/auth/credentials';
import { useTranslation } from 'packages/i18n';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PROMPT_BIOMETRIC,
  K_TRACKING_DOVRA_PROMPT_BIOMETRIC_FAILED,
  K_TRACKING_DOVRA_PROMPT_BIOMETRIC_SUCCESS,
} from 'packages/tracking/events';
import { type Ref, useCallback, useImperativeHandle } from 'react';

const describe = (error: unknown) => JSON.stringify(error instanceof Error ? { message: error.message } : error);

/** Asks the device whether its owner is here, and gives the stored PIN for a yes. */
export function useAuthenticateBiometricModal(cancelText?: string) {
  const { t } = useTranslation();
  const tracking = useTracking();
  return useCallback(async (): Promise<string> => {
    tracking.logEvent(K_TRACKING_DOVRA_PROMPT_BIOMETRIC);
    try {
      const pin = await getPinUsingBiometric({
        biometricsSecurityLevel: 'weak',
        cancelLabel: cancelText ?? t('android-pin.negative_button'),
        promptMessage: t('android-pin.description'),
      });
      if (!pin) throw new Error('pin is empty');
      tracking.logEvent(K_TRACKING_DOVRA_PROMPT_BIOMETRIC_SUCCESS);
      return pin;
    } catch (error) {
      tracking.logEvent(K_TRACKING_DOVRA_PROMPT_BIOMETRIC_FAILED);
      throw describe(error);
    }
  }, [cancelText, t, tracking]);
}

export type BiometricModal = { authenticate: () => Promise<string> };

/** The same for a screen that holds it by a reference; it draws nothing, for the system draws the prompt. */
export function AuthenticateBiometricModal({ cancelText, ref }: { cancelText?: string; ref: Ref<BiometricModal> }) {
  const authenticate = useAuthenticateBiometricModal(cancelText);
  useImperativeHandle(ref, () => ({ authenticate }), [authenticate]);
  return null;
}
