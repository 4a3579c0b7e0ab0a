import { StatusBar } from 'expo-status-bar';

/** The system's own bars, readable on the theme behind them. */
export const SystemBars = ({ isLight }: { isLight: boolean }) => <StatusBar style={isLight ? 'dark' : 'light'} />;
