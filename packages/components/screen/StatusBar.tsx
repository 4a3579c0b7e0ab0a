import { useIsFocused } from '@react-navigation/native';
import { SystemBars } from 'packages/platform/systemBars';
import { useTheme } from 'packages/tessel-ui';
import { isDark } from 'packages/tessel-ui/theme/colour';

export type StatusBarProps = {
  backgroundColor?: string;
  /** What lies behind the navigation bar. Android itself keeps that bar's buttons readable on anything. */
  navigationBarColor?: string;
  hidden?: boolean;
};

/** Makes the system's own bars readable on what lies behind them. */
export function StatusBar({ backgroundColor, hidden }: StatusBarProps) {
  const { colors } = useTheme();
  return <SystemBars isLight={!isDark(backgroundColor ?? colors.canvasPrimary)} hidden={hidden} />;
}

/** The same, only while its screen is the one in view. */
export const FocusAwareStatusBar = (props: StatusBarProps) => (useIsFocused() ? <StatusBar {...props} /> : null);
