import * as SplashScreen from 'expo-splash-screen';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { clearQueryCache } from 'packages/network/query/queryClient';
import { reload } from 'packages/platform/reload';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ScreenFailed } from './ScreenFailed';

/** The answer that was too much for the app may be among those that the device keeps for the next start. */
function startAfresh() {
  clearQueryCache();
  reload();
}

/** In place of the whole app when something around its screens could not be drawn. */
export function AppFailed() {
  useEffect(() => SplashScreen.hide(), []);
  return (
    <ThemeProvider>
      <SafeAreaProvider>
        <ScreenFailed onRetry={startAfresh} />
      </SafeAreaProvider>
    </ThemeProvider>
  );
}
