/*
 * Shows an Apple sign-in button where the platform supports it, and nothing elsewhere. Only a
 * result with an idToken reaches onLogin; a rejected sign-in ends silently.
 */
import { Apple } from 'packages/icons';
import { type AppleResult, appleSignIn } from 'packages/platform/appleSignIn';
import { Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { ComponentProps } from 'react';

/**
 * onPress and children are left out because the button sets both itself.
 */
type Props = Omit<ComponentProps<typeof Button>, 'onPress' | 'children'> & {
  onLogin: (result: AppleResult) => void;
  text?: string;
  trackingEvent: string;
};

export function AppleIdLoginButton({ onLogin, text = 'Sign in with Apple', trackingEvent, ...props }: Props) {
  const tracking = useTracking();
  if (!appleSignIn.isSupported) return null;
  const signIn = () => {
    appleSignIn.login().then(
      (result) => result.idToken && onLogin(result),
      () => {},
    );
    // Runs without waiting for the login, so abandoned attempts are logged too.
    tracking.logEvent(trackingEvent);
  };
  return (
    <Button variant="3rd-party-button" Icon={Apple} {...props} onPress={signIn}>
      {text}
    </Button>
  );
}
