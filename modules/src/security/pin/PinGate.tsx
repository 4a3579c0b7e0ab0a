import { useRoute } from '@react-navigation/native';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { isPinMatch } from 'packages/auth/credentials';
import { useTranslation } from 'packages/i18n';
import { useEffect, useRef } from 'react';
import { PatternPage } from '../PatternPage';
import { PinKeyboardInAppForm } from './PinKeyboardInAppForm';

export type PinAuthParams = {
  /** Runs the action that needs the account's holder; what it returns is awaited. It also leaves the gate. */
  onAuthenticate: () => unknown;
  /** The customer has left without the PIN. */
  onCancel?: () => void;
};

/** Stands before an action that only the account's holder may take. */
export function PinGate({ titleTestID }: { titleTestID?: string }) {
  const { t } = useTranslation();
  const { onAuthenticate, onCancel } = (useRoute().params ?? {}) as Partial<PinAuthParams>;
  const goBackOrHome = useGoBackOrHome();
  const isAuthenticated = useRef(false);

  const cancel = useRef(onCancel);
  cancel.current = onCancel;
  useEffect(
    () => () => {
      if (!isAuthenticated.current) cancel.current?.();
    },
    [],
  );

  // After a reload in the browser nobody waits for the answer any more.
  const isOrphan = typeof onAuthenticate !== 'function';
  useEffect(() => {
    if (isOrphan) goBackOrHome();
  }, [isOrphan, goBackOrHome]);

  return (
    <PatternPage title={t('enter_pin.title')} titleTestID={titleTestID}>
      <PinKeyboardInAppForm
        enableBiometric
        biometricPromptCancelText={t('enter_pin.label.biometric')}
        validate={(pin) => (isPinMatch(pin) ? null : t('home.create_pin.hint_mismatch'))}
        onSubmit={() => {
          isAuthenticated.current = true;
          return onAuthenticate?.();
        }}
      />
    </PatternPage>
  );
}
