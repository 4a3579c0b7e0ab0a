/*
 * The second step: it asks the exchange for a key on arrival and offers it as a scannable picture,
 * as a link to another app and as text to copy. The button to go on waits for the key, then stores
 * it in memory for the confirmation page. A failed request puts an error card in place of the key,
 * and its button asks again.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { ScannableCode } from 'modules/shared/controls/ScannableCode';
import { useAuth } from 'packages/auth';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { canOpenOtherApps, openOtherApp } from 'packages/platform/otherApps';
import { MarkedText, Text } from 'packages/tessel-ui';
import { useCallback, useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { setAuthenticatorKey } from './authenticatorKey';
import { KeyWithCopy } from './KeyWithCopy';
import { StepPage } from './StepPage';
import { useMutateInitiateGoogleAuth } from './useMutateInitiateGoogleAuth';

/**
 * The upper bound for the side of the scannable picture, in layout points.
 */
const LARGEST_PICTURE = 240;

/** Hands a fresh key to the customer's authenticator app: by its picture, by a press, or typed by hand. */
export default function GoogleAuthActivateSecretKeyScreen() {
  const { t } = useTranslation();
  const { user } = useAuth();
  const { width } = useWindowDimensions();
  const { mutate, data, isPending, isError } = useMutateInitiateGoogleAuth();
  useLoadingPopup(isPending);
  // Wrapped so that mutate gets no arguments, whoever calls: the effect on arrival or the error
  // card's button.
  const askForKey = useCallback(() => mutate(), [mutate]);
  // TanStack Query keeps mutate the same between renders, so this asks once for each mount. That
  // matters because each new key voids the one before.
  useEffect(askForKey, [askForKey]);

  const key = data?.data.data.secret_key;
  // An answer that came without a key counts as a failure too, or the page would wait with nothing
  // to show.
  const hasFailed = isError || (data !== undefined && !key);
  // Before the key is there this text holds the word "undefined", so every use below first checks
  // key.
  const keyUri = `otpauth://totp/Dovra:${user?.email}?secret=${key}&issuer=Dovra`;
  // Half the window's width up to the bound: a width of 390 gives 195, and 600 gives 240 instead
  // of 300.
  const size = Math.min(width * 0.5, LARGEST_PICTURE);

  const goOn = () => {
    // Must come before the navigation, as the next page reads the memory on its first render and
    // returns here when it finds nothing.
    setAuthenticatorKey(key);
    void navigationService.navigate('GoogleAuthActivateSecretKeyConfirmationScreen');
  };

  return (
    <StepPage
      step={2}
      testID="google_auth_key_screen"
      caption={t('settings.gauth.step2')}
      title={t('settings.gauth.step2.title')}
      isReady={key !== undefined}
      onContinue={goOn}
    >
      {hasFailed ? (
        <ErrorCard ctaAction={askForKey} />
      ) : (
        <>
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {t('settings.gauth.step2.prompt')}
          </Text>
          <MarkedText i18nKey="settings.gauth.step2.desc" marks={['plain', 'strong']} color="inkSecondary" />
          <TouchableCard
            m="none"
            p="m"
            flexDirection="column"
            accessibilityRole="none"
            onPress={key && canOpenOtherApps ? () => void openOtherApp(keyUri) : undefined}
            testID="card-gauth-key"
          >
            <ScannableCode value={key && keyUri} size={size} />
            {key ? <KeyWithCopy value={key} /> : null}
            {key && canOpenOtherApps ? (
              <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary" textAlign="center">
                {t('settings.gauth.step2.button')}
              </Text>
            ) : null}
          </TouchableCard>
        </>
      )}
    </StepPage>
  );
}
