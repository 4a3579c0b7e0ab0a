/*
 * Keeps two lasting facts, whether the theme has ever left light and whether the offer was closed,
 * and shares them through a context. Each is read from storage at mount and written together with
 * its state.
 */
import { defaultKVStore } from 'packages/storage';
import { useTheme } from 'packages/tessel-ui';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';

const HAS_SWITCHED = 'HAS_SWITCH_THEME_DARK_OR_AUTO';
const HAS_SHOWN = 'HAS_SHOWN_SWITCH_THEME';

type PromptState = {
  /** The theme has been anything but light while the app ran: this customer knows the setting. */
  hasSwitchTheme: boolean;
  hasShownBottomSheet: boolean;
  handleCloseBottomSheet: () => void;
};

/**
 * Without a provider both count as done, so a reader sees no offer as due.
 */
export const ThemeBottomSheetContext = createContext<PromptState>({
  hasSwitchTheme: true,
  hasShownBottomSheet: true,
  handleCloseBottomSheet: () => {},
});

export const useBottomSheetTheme = () => useContext(ThemeBottomSheetContext);

/** Remembers whether the one-time offer of the dark theme is still due. */
export function ThemeBottomSheetProvider({ children }: { children: ReactNode }) {
  const { themeMode } = useTheme();
  const [hasSwitchTheme, setHasSwitchTheme] = useState(() => defaultKVStore.getBoolean(HAS_SWITCHED) ?? false);
  const [hasShownBottomSheet, setHasShownBottomSheet] = useState(() => defaultKVStore.getBoolean(HAS_SHOWN) ?? false);

  useEffect(() => {
    // The flag only goes from false to true: a return to light does not clear it.
    if (hasSwitchTheme || themeMode === 'light') return;
    defaultKVStore.set(HAS_SWITCHED, true);
    setHasSwitchTheme(true);
  }, [hasSwitchTheme, themeMode]);

  const handleCloseBottomSheet = useCallback(() => {
    // The stored value holds for the next start, the state below for the running app.
    defaultKVStore.set(HAS_SHOWN, true);
    setHasShownBottomSheet(true);
  }, []);

  const value = useMemo(
    () => ({ hasSwitchTheme, hasShownBottomSheet, handleCloseBottomSheet }),
    [hasSwitchTheme, hasShownBottomSheet, handleCloseBottomSheet],
  );
  return <ThemeBottomSheetContext value={value}>{children}</ThemeBottomSheetContext>;
}
