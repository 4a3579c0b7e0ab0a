import { StatusBar } from 'expo-status-bar';
import type { ViewStyle } from 'react-native';

/** The system's own bars, readable on the theme behind them. */
export const SystemBars = ({ isLight, hidden }: { isLight: boolean; hidden?: boolean }) => (
  <StatusBar style={isLight ? 'dark' : 'light'} hidden={hidden} />
);

/** The style of what lies between the bars. */
export const besideBars = (_: { isLight: boolean }): ViewStyle | undefined => undefined;
