/*
 * Holds the chosen mode in state, begun from the device's key-value store, and resolves it with
 * the system's scheme to the theme that the UI provider and the context both receive. The bottom
 * sheet provider sits inside the context, so it can read and change the theme.
 */
import { defaultKVStore } from 'packages/storage';
import { darkTheme, lightTheme, TesselUIThemeProvider, ThemeContext } from 'packages/tessel-ui';
import { type ContextType, type ReactNode, useCallback, useMemo, useState } from 'react';
import { useColorScheme } from 'react-native';
import { ThemeBottomSheetProvider } from './ThemeBottomSheetProvider';

type ThemeMode = ContextType<typeof ThemeContext>['themeMode'];

const KEY = 'theme_mode';
const modes: ThemeMode[] = ['light', 'dark', 'auto'];

/**
 * Stored text that isn't one of the modes, or none at all, gives 'light'.
 */
const storedMode = (): ThemeMode => modes.find((mode) => mode === defaultKVStore.getString(KEY)) ?? 'light';

/** Light, dark, or as the system has it: the customer's choice for this device. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [themeMode, setThemeMode] = useState(storedMode);
  const systemScheme = useColorScheme();
  // The system's scheme counts only under 'auto', and there an unknown one means light.
  const isDark = themeMode === 'dark' || (themeMode === 'auto' && systemScheme === 'dark');
  const theme = isDark ? darkTheme : lightTheme;

  const changeTheme = useCallback(
    (mode: ThemeMode) => {
      if (mode === themeMode) return;
      setThemeMode(mode);
      defaultKVStore.set(KEY, mode);
    },
    [themeMode],
  );

  const value = useMemo(
    () => ({ changeTheme, colors: theme.colors, theme, themeMode }),
    [changeTheme, theme, themeMode],
  );
  return (
    <TesselUIThemeProvider theme={theme}>
      <ThemeContext value={value}>
        <ThemeBottomSheetProvider>{children}</ThemeBottomSheetProvider>
      </ThemeContext>
    </TesselUIThemeProvider>
  );
}
