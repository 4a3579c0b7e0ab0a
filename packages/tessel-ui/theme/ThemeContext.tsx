import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type Colors, lightTheme, type Theme } from './theme';

type ThemeMode = 'light' | 'dark' | 'auto';

interface ThemeContextValue {
  colors: Colors;
  theme: Theme;
  /** The customer's choice; "auto" follows the system. */
  themeMode: ThemeMode;
  changeTheme: (mode: ThemeMode) => void;
}

export const ThemeContext = createContext<ThemeContextValue>({
  colors: lightTheme.colors,
  theme: lightTheme,
  themeMode: 'light',
  changeTheme: () => {},
});

export const useTheme = () => useContext(ThemeContext);

/**
 * Makes a theme current for everything below. The root shows the chosen theme with it; a surface that stays dark
 * in both modes wraps itself in `darkTheme`, and all texts, icons and controls on it follow.
 */
export function TesselUIThemeProvider({ theme, children }: { theme: Theme; children?: ReactNode }) {
  const outer = useTheme();
  const value = useMemo(() => ({ ...outer, colors: theme.colors, theme }), [outer, theme]);
  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>;
}
