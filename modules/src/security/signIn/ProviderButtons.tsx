/*
 * Renders the Google and Apple buttons and sends the token that either one yields to the server.
 * Log-in and sign-up share the same requests: isSignUp only picks the texts, test IDs and events,
 * decides whether success sets the just-registered flag, and is passed on with a failure. From a
 * button's onLogin the path leads to its mutation, and from there to onSuccess or trackFailure.
 */
import { useAuthBoundStore } from 'packages/auth';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { appleSignIn } from 'packages/platform/appleSignIn';
import { googleSignIn } from 'packages/platform/googleSignIn';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_LOG_IN_USING_APPLE_ID,
  K_TRACKING_DOVRA_LOG_IN_USING_GMAIL,
  K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_APPLE_ID,
  K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_GMAIL,
  K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_APPLE_ID,
  K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_GMAIL,
  K_TRACKING_DOVRA_REGISTER_USING_APPLE_ID,
  K_TRACKING_DOVRA_REGISTER_USING_GMAIL,
} from 'packages/tracking/events';
import { AppleIdLoginButton } from './AppleIdLoginButton';
import { GoogleLoginButton } from './GoogleLoginButton';
import { useMutateLoginAppleId, useMutateLoginGmail } from './queries';
import { Separator } from './Separator';
import { useTrackFailedLogin } from './useTrackFailedLogin';

/**
 * `text` is a translation key, resolved at render; `click` goes to the button as its tracking
 * event, and `done` to onSuccess. signUp has to keep the same shape, since `way` may be either of
 * the two.
 */
const logIn = {
  google: {
    text: 'log_in.button.google',
    testID: 'btn-signin-google',
    click: K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_GMAIL,
    done: K_TRACKING_DOVRA_LOG_IN_USING_GMAIL,
  },
  apple: {
    text: 'log_in.button.apple_id',
    testID: 'btn-signin-apple',
    click: K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_APPLE_ID,
    done: K_TRACKING_DOVRA_LOG_IN_USING_APPLE_ID,
  },
};
const signUp = {
  google: {
    text: 'sign_up.button.google',
    testID: 'btn-signup-google',
    click: K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_GMAIL,
    done: K_TRACKING_DOVRA_REGISTER_USING_GMAIL,
  },
  apple: {
    text: 'sign_up.button.apple',
    testID: 'btn-signup-apple',
    click: K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_APPLE_ID,
    done: K_TRACKING_DOVRA_REGISTER_USING_APPLE_ID,
  },
};

/** Google and Apple where this device has them. The exchange opens an account at the first log-in with either. */
export function ProviderButtons({ isSignUp = false }: { isSignUp?: boolean }) {
  const { t } = useTranslation();
  const tracking = useTracking();
  const trackFailure = useTrackFailedLogin();
  const google = useMutateLoginGmail();
  const apple = useMutateLoginAppleId();
  // One call for both mutations, so they share a single show and hide. It starts with the request
  // to the server, not while the provider is still asking the customer.
  useLoadingPopup(google.isPending || apple.isPending);

  // Has to stay below the hooks, which must run in the same order at each render. It drops the
  // separator along with the buttons. If just one provider is supported, both button components
  // are still rendered here.
  if (!googleSignIn.isSupported && !appleSignIn.isSupported) return null;
  const way = isSignUp ? signUp : logIn;
  // Takes the event when the mutation is started and returns the callback that runs later, on
  // success.
  const onSuccess = (event: string) => () => {
    tracking.logEvent(event);
    // getState reads the store at that moment without subscribing, so changes in it do not render
    // the buttons again.
    if (isSignUp) useAuthBoundStore.getState().auth.setJustFinishRegister(true);
  };

  return (
    <Box gap="s">
      <GoogleLoginButton
        text={t(way.google.text)}
        testID={way.google.testID}
        trackingEvent={way.google.click}
        onLogin={({ data }) => {
          // Without a token there is nothing to exchange: the press ends here, with no request and
          // no failure event.
          if (!data?.idToken) return;
          google.mutate(
            { idToken: data.idToken },
            {
              onSuccess: onSuccess(way.google.done),
              // The e-mail comes from Google's own answer, so it is known even though the server
              // refused the log-in.
              onError: (error) => void trackFailure({ type: 'gmail', email: data.user.email, error, isSignUp }),
            },
          );
        }}
      />
      <AppleIdLoginButton
        text={t(way.apple.text)}
        testID={way.apple.testID}
        trackingEvent={way.apple.click}
        onLogin={({ idToken = '', nonce, user }) =>
          apple.mutate(
            { idToken, nonce },
            {
              onSuccess: onSuccess(way.apple.done),
              // `user` may be absent; the report then falls back to its own default for the
              // e-mail.
              onError: (error) => void trackFailure({ type: 'apple', email: user?.email, error, isSignUp }),
            },
          )
        }
      />
      <Separator />
    </Box>
  );
}
