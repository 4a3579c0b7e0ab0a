/*
 * Holds a customer who is about to leave the identity verification and offers two ways on:
 * continuing or leaving. Both are left to the caller's callbacks. While the sheet is mounted, the
 * hardware back button counts as continuing, so only the second button leads to exitAction.
 */
import { KYCProcessedIcon } from 'modules/user/kyc/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

type Props = { continueAction: () => void; exitAction: () => void };

/** Asks whether to leave the identity verification, of which so little is left. */
export function BottomSheetKYCExitBlocker({ continueAction, exitAction }: Props) {
  const { t } = useTranslation();
  // Keeps the callback of the latest render, since the listener below is registered once and would
  // otherwise go on calling the first one.
  const onBack = useRef(continueAction);
  onBack.current = continueAction;
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack.current();
      // True marks the press as handled, so listeners registered earlier and the default way back
      // do not run as well.
      return true;
    });
    // Without this the back button would stay caught after the sheet is gone.
    return () => subscription.remove();
  }, []);

  return (
    <Box px="m" pb="m">
      <Box alignItems="center" mb="m">
        <KYCProcessedIcon />
      </Box>
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('kyc.blocker.exit.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
        {t('kyc.blocker.exit.desc')}
      </Text>
      <Button onPress={continueAction} testID="btn-verification-continue">
        {t('kyc.blocker.exit.cta.continue')}
      </Button>
      <Button variant="secondary" mt="xs" onPress={exitAction} testID="btn-verification-continue-later">
        {t('kyc.blocker.exit.cta.later')}
      </Button>
    </Box>
  );
}
