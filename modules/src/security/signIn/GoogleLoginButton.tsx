/*
 * Wraps the device's Google sign-in in a component that configures it on mount, and builds a
 * ready-made button on top. The result of a successful login goes straight to onLogin.
 */
import { Google } from 'packages/icons';
import { type GoogleResult, googleSignIn } from 'packages/platform/googleSignIn';
import { Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { type ReactNode, useEffect } from 'react';

type Login = () => Promise<GoogleResult>;

/** Gives its children the Google sign-in of this device. */
export function GoogleLogin({ children }: { children: (google: { login: Login }) => ReactNode }) {
  // Runs once for each mount; whatever configure returns becomes the effect's cleanup.
  useEffect(() => googleSignIn.configure(), []);
  // The method is handed over detached from its object, so it must not depend on `this`.
  return children({ login: googleSignIn.login });
}

type Props = { onLogin: (result: GoogleResult) => void; testID: string; text?: string; trackingEvent: string };

export function GoogleLoginButton({ onLogin, testID, text = 'Sign in with Google', trackingEvent }: Props) {
  const tracking = useTracking();
  // Leaving here also means GoogleLogin never mounts, so this button configures nothing on an
  // unsupported platform.
  if (!googleSignIn.isSupported) return null;
  return (
    <GoogleLogin>
      {({ login }) => (
        <Button
          variant="3rd-party-button"
          Icon={Google}
          testID={testID}
          onPress={() => {
            // Whoever changes their mind in the account chooser needs no message.
            login().then(onLogin, () => {});
            // Counts taps, not successes: the login is still pending.
            tracking.logEvent(trackingEvent);
          }}
        >
          {text}
        </Button>
      )}
    </GoogleLogin>
  );
}
