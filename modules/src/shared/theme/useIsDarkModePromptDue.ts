import { checkDarkModeTime } from './checkDarkModeTime';
import { useBottomSheetTheme } from './ThemeBottomSheetProvider';

/** Whether this is the first night of a customer who has never seen the dark theme. */
export function useIsDarkModePromptDue(): boolean {
  const { hasSwitchTheme, hasShownBottomSheet } = useBottomSheetTheme();
  return !hasSwitchTheme && !hasShownBottomSheet && checkDarkModeTime();
}
