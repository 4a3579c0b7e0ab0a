/*
 * Puts the offer of biometric unlock on a sheet and turns each way out of it into one outcome. The
 * device's biometric type picks title, text and picture from the maps of useBiometricContent.
 * Accepting runs the prompt held in a ref, then enableBiometric; both a failed prompt and a
 * postponement close the sheet and show a snackbar.
 */
import { enableBiometric, useBiometricType } from 'packages/auth/credentials';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { useRef } from 'react';
import { AuthenticateBiometricModal, type BiometricModal } from '../pin/useAuthenticateBiometricModal';
import { showBiometricSnackbar } from './showBiometricSnackbar';
import { useBiometricContent } from './useBiometricContent';

type Props = { close: () => void; onActivate?: () => void; onDismiss?: () => void; onFail?: () => void };

/** The same offer as a sheet over the home. Whoever opens it remembers that it was shown. */
export function BottomSheetActivateBiometric({ close, onActivate, onDismiss, onFail }: Props) {
  const { t } = useTranslation();
  // A type that the content maps do not hold leaves out picture and text, and the title falls
  // back.
  const type = useBiometricType() ?? '';
  const { biometricText, illustration } = useBiometricContent();
  const prompt = useRef<BiometricModal>(null);

  // Closes first, so that the snackbar comes when the sheet has already been told to go.
  const end = (outcome: 'success' | 'failed' | 'later') => {
    close();
    showBiometricSnackbar(outcome, t);
  };
  const activate = async () => {
    try {
      await prompt.current?.authenticate();
    } catch {
      // A rejected prompt ends here, and enableBiometric is not reached.
      onFail?.();
      return end('failed');
    }
    // Runs before enableBiometric has finished, so onActivate must not count on the unlock being
    // on yet.
    onActivate?.();
    await enableBiometric();
    end('success');
  };

  return (
    <SheetMessage
      image={
        <Box width={281} height={200}>
          {illustration[type]}
        </Box>
      }
      title={biometricText.title[type] ?? ''}
      text={biometricText.description[type]}
    >
      <Button onPress={() => void activate()} testID="btn-enable-now">
        {t('biometric.tray.activate.cta')}
      </Button>
      <Button
        variant="tertiary"
        testID="btn-maybe-later"
        onPress={() => {
          onDismiss?.();
          end('later');
        }}
      >
        {t('biometric.tray.later.cta')}
      </Button>
      <AuthenticateBiometricModal ref={prompt} />
    </SheetMessage>
  );
}
