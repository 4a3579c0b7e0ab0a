/*
 * Shows the message page without the app around it: it brings its own safe area provider and fixed
 * texts, in Indonesian for the language `id` and in English for every other. Its button calls
 * `reload`.
 */
import * as SplashScreen from 'expo-splash-screen';
import { MaintenanceIcon } from 'modules/shared/maintenance/MaintenanceIcon';
import i18n from 'packages/i18n';
import { reload } from 'packages/platform/reload';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Message } from './Message';

/** The texts themselves have not arrived, so this page brings its own. */
const words = {
  en: { title: "Dovra didn't open", desc: 'Check your connection, then try again.', ctaText: 'Try again' },
  id: { title: 'Dovra belum bisa dibuka', desc: 'Cek koneksi kamu, lalu coba lagi.', ctaText: 'Coba lagi' },
};

/** In place of the whole app. */
export function StartFailed() {
  // Hides the splash screen once this page is mounted; left up, it would cover the page.
  useEffect(() => SplashScreen.hide(), []);
  return (
    <SafeAreaProvider>
      <Message
        picture={<MaintenanceIcon aria-hidden />}
        {...words[i18n.language === 'id' ? 'id' : 'en']}
        onPress={reload}
        testID="btn-retry"
      />
    </SafeAreaProvider>
  );
}
