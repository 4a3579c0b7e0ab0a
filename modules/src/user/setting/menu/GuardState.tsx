/*
 * Shows a guest a heading and two equally wide buttons, one to register and one to log in. Both
 * presses run through one helper that logs a tracking event and then navigates. A caller may hand
 * in its own texts; what it leaves out comes from the catalogue.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_SETTING_CLICK_LOGIN,
  K_TRACKING_DOVRA_PAGE_SETTING_CLICK_REGISTER,
} from 'packages/tracking/events';

/**
 * The fallback is for undefined and null alone, so an empty string would stand as an empty text.
 */
type Props = { title?: string; signUp?: string; logIn?: string };

/** In a guest's place of a profile: what an account is good for, and the two ways to one. */
export function GuardState({ title, signUp, logIn }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Returns the handler instead of running it, so nothing is logged or opened until the press.
  // Route and event are paired at the call and have to match there.
  const open = (route: 'RegisterScreen' | 'LoginScreen', event: string) => () => {
    logEvent(event);
    void navigationService.navigate(route);
  };
  return (
    <Box px="m" pt="m" pb="xl">
      <Text variant="h2" textAlign="center" accessibilityRole="header" mb="l">
        {title ?? t('account.empty_state.label.sign_up')}
      </Text>
      <Box flexDirection="row" gap="s">
        <Button
          containerProps={{ flex: 1 }}
          onPress={open('RegisterScreen', K_TRACKING_DOVRA_PAGE_SETTING_CLICK_REGISTER)}
          testID="btn-register"
        >
          {signUp ?? t('settings.logged_out.button.register')}
        </Button>
        <Button
          variant="secondary"
          containerProps={{ flex: 1 }}
          onPress={open('LoginScreen', K_TRACKING_DOVRA_PAGE_SETTING_CLICK_LOGIN)}
          testID="btn-login"
        >
          {logIn ?? t('settings.logged_out.button.login')}
        </Button>
      </Box>
    </Box>
  );
}
