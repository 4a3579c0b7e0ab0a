import { Alert, Linking, Platform } from 'react-native';
import type { SettingsOffer } from './types';

const ignore = () => {};

export const hasAppSettings: boolean = true;

/** This app's page in the system's settings. */
export const openAppSettings = () => Linking.openSettings().catch(ignore);

/** The system's own message, with the way to that page. It stays until one of its buttons is pressed. */
export const offerAppSettings = ({ title, text, openLabel, cancelLabel }: SettingsOffer): void =>
  Alert.alert(
    title,
    text,
    [
      { text: cancelLabel, style: 'cancel' },
      { text: openLabel, onPress: () => void openAppSettings() },
    ],
    { cancelable: false },
  );

/** Where an iPhone turns its iCloud on. */
export const openICloudSettings = () =>
  Linking.openURL('App-prefs:APPLE_ACCOUNT&path=ICLOUD_SERVICE').catch(openAppSettings);

/** Only Android lets an app open the date settings; elsewhere the app's own page is the nearest way there. */
export const openDateSettings = () =>
  Platform.OS === 'android' ? Linking.sendIntent('android.settings.DATE_SETTINGS').catch(ignore) : openAppSettings();
