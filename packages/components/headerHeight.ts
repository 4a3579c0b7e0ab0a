import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const BAR_HEIGHT = 56;

/** Height of a screen's header, as a rule with the status bar above it. */
export function getHeaderHeight(isWithStatusBar = true): number {
  // iOS reports its status bar only as an inset of the window.
  const statusBar = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0;
  return BAR_HEIGHT + (isWithStatusBar ? statusBar : 0);
}
