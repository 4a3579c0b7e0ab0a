import { StatusBar } from 'expo-status-bar';

/** The system's own bars, readable on the theme behind them. */
export const SystemBars = ({ isLight, hidden }: { isLight: boolean; hidden?: boolean }) => (
  <StatusBar style={isLight ? 'dark' : 'light'} hidden={hidden} />
);
