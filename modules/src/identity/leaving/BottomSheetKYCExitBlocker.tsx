/*
 * Content of a bottom sheet with two choices, to continue or to leave for now. It closes nothing
 * itself but calls the callbacks it is given, and the hardware back button counts as continuing.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { KYCIcon } from '../illustrations/identityCards';

type Props = { continueAction: () => void; exitAction: () => void };

/** Asks whether to leave the identity verification, of which so little is left. */
export function BottomSheetKYCExitBlocker({ continueAction, exitAction }: Props) {
  const { t } = useTranslation();
  // The listener is registered once, so it reads the newest callback from this ref instead of
  // keeping the first one.
  const onBack = useRef(continueAction);
  onBack.current = continueAction;
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack.current();
      // Tells React Native that the press is handled, so it goes no further.
      return true;
    });
    return () => subscription.remove();
  }, []);

  return (
    <SheetMessage image={<KYCIcon />} title={t('kyc.blocker.exit.title')} text={t('kyc.blocker.exit.desc')}>
      <Button onPress={continueAction} testID="btn-verification-continue">
        {t('kyc.blocker.exit.cta.continue')}
      </Button>
      <Button variant="secondary" onPress={exitAction} testID="btn-verification-continue-later">
        {t('kyc.blocker.exit.cta.later')}
      </Button>
    </SheetMessage>
  );
}
