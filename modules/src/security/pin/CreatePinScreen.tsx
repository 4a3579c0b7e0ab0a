/*
 * Takes the first entry of a new PIN, keeps it for the confirmation and opens the confirming
 * screen. The form holds the pad and its texts, while the screen around it holds a customer who
 * has no PIN yet and resets the old-PIN mark when it goes.
 */
import { useHasPin } from 'packages/auth/useIsAppLocked';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useHoldCustomer } from 'packages/navigation/browserBack';
import { Text } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';
import { PatternPage } from '../PatternPage';
import { setNewPin, setOldPinShown } from './newPin';
import { type PinForm, PinKeyboardInAppForm } from './PinKeyboardInAppForm';

export function OnScreenKeyboardCreatePinForm() {
  const { t } = useTranslation();
  const form = useRef<PinForm>(null);
  const onSubmit = (pin: string) => {
    // This pad has no validate and so no timer that empties it. Without the clear, a customer who
    // comes back would find a full, disabled pad.
    form.current?.clear();
    // Must precede the navigation, because the confirming screen reads the value once, on its
    // first render.
    setNewPin(pin);
    return navigationService.navigate('ConfirmPinScreen');
  };
  return (
    <PatternPage
      testID="create_pin_screen"
      title={t('home.create_pin.title_create')}
      titleTestID="lbl-create-your-pin"
      below={
        <Text variant="label14" color="inkTertiary" textAlign="center" mt="xs">
          {t('home.create_pin.subtitle')}
        </Text>
      }
    >
      <PinKeyboardInAppForm ref={form} onSubmit={onSubmit} />
    </PatternPage>
  );
}

export default function CreatePinScreen() {
  useHoldCustomer(!useHasPin());
  // Whoever leaves without a new PIN types the old one again the next time.
  useEffect(() => () => setOldPinShown(false), []);
  return <OnScreenKeyboardCreatePinForm />;
}
