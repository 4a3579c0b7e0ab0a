/*
 * The last step of switching the authenticator on. The key comes from the step before through
 * authenticatorKey, is shown with a warning, and leaves that memory with this page. The button
 * starts a protection change, which opens the code page with the request that enables the
 * authenticator; once the change is made, the success page follows.
 */
import { useTranslation } from 'packages/i18n';
import { Warning } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { BrazeAnalytics, useTracking } from 'packages/tracking';
import {
  GAUTH_ENABLED_PROPERTY_KEY,
  K_TRACKING_DOVRA_PAGE_VIEW_GOOGLE_AUTH_ACTIVATE_CONFIRMATION_SECRET_KEY_APP_SCREEN,
} from 'packages/tracking/events';
import { useEffect, useState } from 'react';
import { enableGoogleAuthFetchParams } from '../codes/protection';
import { useProtectionChange } from '../codes/useProtectionChange';
import { getAuthenticatorKey, setAuthenticatorKey } from './authenticatorKey';
import { KeyWithCopy } from './KeyWithCopy';
import { StepPage } from './StepPage';

/** Shows the key once more, to be kept, and confirms it by the first code that the app makes of it. */
export default function GoogleAuthActivateSecretKeyConfirmationScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const change = useProtectionChange();
  const { logEvent } = useTracking();
  // Handing over the getter makes useState read the memory on the first render only. The page
  // keeps this copy for as long as it is mounted, whatever becomes of the memory.
  const [key] = useState(getAuthenticatorKey);

  useEffect(() => {
    logEvent(K_TRACKING_DOVRA_PAGE_VIEW_GOOGLE_AUTH_ACTIVATE_CONFIRMATION_SECRET_KEY_APP_SCREEN);
    // Runs on unmount, so the key does not outlive the page in the shared memory. Going on from
    // the step before stores it again.
    return () => setAuthenticatorKey(undefined);
  }, [logEvent]);
  // After a reload in the browser the key is gone, and there is a new one to be had.
  useEffect(() => {
    // Replacing, not pushing, keeps the page without a key out of the way back.
    if (!key) void navigationService.replace('GoogleAuthActivateSecretKeyScreen');
  }, [key]);

  const activate = () =>
    void change({
      // Tells from the user's data that the change went through. The strict comparison does not
      // take a missing gauth for a yes.
      isMade: ({ gauth }) => gauth?.enabled === true,
      onMade: () => {
        BrazeAnalytics.setBrazeCustomAttribute(GAUTH_ENABLED_PROPERTY_KEY, true);
        // On phones back leads home from there, and not to the key or to a second activation.
        void navigationService.resetWithFeatureStack('GoogleAuthActivateSuccessScreen');
      },
      // Opens the code page with the enabling request and whatever useProtectionChange gives to
      // report the outcome.
      ask: (outcome) => navigationService.push('GOTPScreen', { fetchParams: enableGoogleAuthFetchParams, ...outcome }),
    });

  return (
    <StepPage
      step={3}
      testID="google_auth_confirmation_screen"
      caption={t('settings.gauth.step3')}
      title={t('settings.gauth.step3.title')}
      cta={t('settings.gauth.button.activate')}
      onContinue={activate}
    >
      <Box borderWidth={1} borderColor="outline" borderRadius="s" p="m">
        <Text variant="label12" color="inkTertiary">
          {t('settings.gauth.label_recovery_code')}
        </Text>
        <KeyWithCopy value={key ?? ''} />
      </Box>
      <Box flexDirection="row" gap="s" bg="subduedWarning" borderRadius="s" p="m">
        <Warning color={colors.inkWarning} warnColor={colors.subduedWarning} />
        <Box flex={1} gap="xxs">
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {t('bank_account.warning.title')}
          </Text>
          <Text variant="label14">{t('settings.gauth.step3.desc')}</Text>
          <Text variant="label14">{t('settings.gauth.step3.desc_more')}</Text>
          <Text variant="label14">{t('settings.gauth.step3.desc_more2')}</Text>
        </Box>
      </Box>
    </StepPage>
  );
}
