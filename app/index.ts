import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { AppEntry } from './AppEntry';

// The splash picture stays until there is a screen to show, or a page that says why there is none.
void SplashScreen.preventAutoHideAsync();
registerRootComponent(AppEntry);
