import { HostGrotesk_500Medium } from '@expo-google-fonts/host-grotesk/500Medium';
import { HostGrotesk_600SemiBold } from '@expo-google-fonts/host-grotesk/600SemiBold';
import { IBMPlexMono_400Regular } from '@expo-google-fonts/ibm-plex-mono/400Regular';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { loadAsync } from 'expo-font';
import type { FontFamily } from '../theme/theme';

const faces: Record<FontFamily, number> = {
  'Inter-Regular': Inter_400Regular,
  'Inter-Medium': Inter_500Medium,
  'Inter-SemiBold': Inter_600SemiBold,
  'NeueHaasDisplay-Mediu': HostGrotesk_500Medium,
  NeueHaasGroteskDisplayPro: HostGrotesk_600SemiBold,
  'IBMPlexMono-Regular': IBMPlexMono_400Regular,
};

/**
 * To be called once at start-up. On phones the fonts lie in the app: the first text waits these few milliseconds for
 * them. A browser shows its own font until ours has arrived, and there is nothing to wait for.
 */
export const loadFonts = (): Promise<void> | undefined => loadAsync(faces);
