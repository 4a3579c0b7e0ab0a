import { NavigationService } from './checkedNavigationService';

const SECRET = /Pin|OTP|GauthScreen|GoogleAuth|Password|W3W(Onboarding|CloudBackup)/;

/** Whether a PIN, a code or a key is on the screen, which no picture of an error report may show. */
export function isSecretScreenOpen(): boolean {
  try {
    return SECRET.test(NavigationService.getCurrentRoute()?.name ?? '');
  } catch {
    return false;
  }
}
