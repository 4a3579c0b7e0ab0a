/*
 * Takes the second entry of a new PIN and puts the PIN into use. Once the entry equals the first
 * one, the device is registered with the server, the PIN is stored, the temporary values are
 * dropped and the customer goes on. A failure in either step shows a message and leaves the screen
 * open for another entry.
 */
import { clearBiometricData } from 'packages/auth/credentials';
import { PopupLoadingService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { CheckCircleFilled } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, SnackbarService, Text, useTheme } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { useMutateRegisterDevice } from '../device/queries';
import { PatternPage } from '../PatternPage';
import { getNewPin, setNewPin, setOldPinShown } from './newPin';
import { PinKeyboardInAppForm } from './PinKeyboardInAppForm';
import { useGoOnAfterPin } from './useGoOnAfterPin';
import { useMutateStorePin } from './useMutateStorePin';

const ATTEMPTS = 3;
const RETRY_AFTER_MS = 500;
const GO_ON_AFTER_MS = 300;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

export function OnScreenKeyboardConfirmPinForm() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isRegistered, setIsRegistered] = useState(false);
  const { mutateAsync: register } = useMutateRegisterDevice({ showSnackbarOnError: false });
  const { mutateAsync: store } = useMutateStorePin();
  const goOn = useGoOnAfterPin();

  // After a reload in the browser the first entry is gone, and it cannot be confirmed.
  const [expected] = useState(getNewPin);
  useEffect(() => {
    if (!expected) void navigationService.reset('CreatePinScreen');
  }, [expected]);

  /** The server learns the device's key first: a PIN that it does not know could not unlock the app. */
  const bindDevice = async () => {
    // Three tries with two pauses of 500 ms between them; the third failure is passed on to
    // onSubmit.
    for (let attempt = 1; ; attempt += 1) {
      await PopupLoadingService.show().catch(() => {});
      try {
        await register();
        return;
      } catch (message) {
        if (attempt === ATTEMPTS) throw message;
        await pause(RETRY_AFTER_MS);
      }
    }
  };

  const onSubmit = async (pin: string) => {
    try {
      await bindDevice();
      setIsRegistered(true);
      // The storage error is replaced by a translated text, because the catch below shows whatever
      // was thrown.
      await store({ pin }).catch(() => {
        throw t('pin.store_failed.snackbar');
      });
    } catch (message) {
      // Takes back the success line if registering worked but storing did not. The next entry
      // registers the device again.
      setIsRegistered(false);
      SnackbarService.show({ type: 'danger', description: String(message) });
      return;
    } finally {
      await PopupLoadingService.hide().catch(() => {});
    }
    // Reached only when both steps have succeeded, since the catch returns. Until then the first
    // entry stays available for another try.
    setNewPin(undefined);
    setOldPinShown(false);
    await clearBiometricData();
    // Leaves the success line visible for a moment before the screen changes.
    await pause(GO_ON_AFTER_MS);
    await goOn();
  };

  return (
    <PatternPage
      testID="confirm_pin_screen"
      title={t('home.create_pin.title_confirm')}
      titleTestID="lbl-confirm-your-pin"
      below={
        isRegistered ? (
          <Box flexDirection="row" alignItems="center" gap="xxs" mt="xs">
            <CheckCircleFilled width={18} height={18} color={colors.alertSuccess} />
            <Text variant="label14" color="alertSuccess" role="status">
              {t('home.complete_pin.title')}
            </Text>
          </Box>
        ) : null
      }
    >
      <PinKeyboardInAppForm
        validate={(pin) => (pin === expected ? null : t('home.create_pin.hint_mismatch'))}
        onSubmit={onSubmit}
      />
    </PatternPage>
  );
}

export default OnScreenKeyboardConfirmPinForm;
