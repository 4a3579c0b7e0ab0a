/*
 * Checks the current PIN, then opens the screen for the new one.
 */
import { isPinMatch } from 'packages/auth/credentials';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useRef } from 'react';
import { PatternPage } from '../PatternPage';
import { setOldPinShown } from './newPin';
import { type PinForm, PinKeyboardInAppForm } from './PinKeyboardInAppForm';

/** Whoever wants a new PIN shows that they know the old one. */
export default function ChangePinScreen() {
  const { t } = useTranslation();
  const form = useRef<PinForm>(null);
  return (
    <PatternPage testID="change_pin_screen" title={t('settings.change_pin.title.current_pin')}>
      <PinKeyboardInAppForm
        ref={form}
        validate={(pin) => (isPinMatch(pin) ? null : t('home.create_pin.hint_mismatch'))}
        onSubmit={() => {
          // Cleared at once rather than by the pad's own timer, so the old PIN is not left on the
          // pad when the customer returns. The mark is set before navigating, so the next screen
          // can already find it when it opens.
          form.current?.clear();
          setOldPinShown(true);
          return navigationService.navigate('CreatePinScreen');
        }}
      />
    </PatternPage>
  );
}
