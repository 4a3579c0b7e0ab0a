import { useQueryBiometricsPromptSeen } from 'packages/auth/credentials';
import { checkDarkModeTime } from './checkDarkModeTime';
import { useBottomSheetTheme } from './ThemeBottomSheetProvider';

/**
 * Whether this is the first night of a customer who has never seen the dark theme. The offer follows the one to unlock by
 * biometrics, and comes to nobody who never gets that.
 */
export function useIsDarkModePromptDue(): boolean {
  const { hasSwitchTheme, hasShownBottomSheet } = useBottomSheetTheme();
  const { data: hasSeenBiometrics } = useQueryBiometricsPromptSeen();
  return hasSeenBiometrics === true && !hasSwitchTheme && !hasShownBottomSheet && checkDarkModeTime();
}
