/*
 * Stores the friend's code from the route, then replaces itself with the main screen, or with the
 * splash screen when onboarding hasn't been seen. A spinner shows meanwhile.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { HAS_SEEN_ONBOARDING_KEY } from 'packages/config/constants';
import { navigationService } from 'packages/navigation';
import { AppAsyncStorage } from 'packages/storage';
import { useEffect } from 'react';
import { K_ASYNC_STORAGE_DEEPLINK_REFERRER_V2_CODE } from './deeplinkCode';

/** Keeps a friend's code for the sign-up and leads on. */
export default function ReferralV2DeeplinkScreen() {
  const { code } = useCommonProps<'ReferralV2DeeplinkScreen'>().route.params ?? {};

  useEffect(() => {
    const keep = async () => {
      // Awaited, so the code is written before the next screen opens. A link without a code leaves
      // an earlier one in place.
      if (code) await AppAsyncStorage.set(K_ASYNC_STORAGE_DEEPLINK_REFERRER_V2_CODE, code);
      const hasSeenOnboarding = await AppAsyncStorage.get(HAS_SEEN_ONBOARDING_KEY);
      // Replacing keeps this screen out of the history, so going back doesn't land on the spinner.
      await navigationService.replace(hasSeenOnboarding ? 'MainScreen' : 'SplashScreen');
    };
    void keep();
  }, [code]);

  return (
    <ScreenContainer alignItems="center" justifyContent="center" testID="referral_deeplink">
      <LoadingCircle />
    </ScreenContainer>
  );
}
