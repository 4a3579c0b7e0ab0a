import { Linking, Platform } from 'react-native';

const ignore = () => {};

export const hasAppSettings: boolean = true;

/** This app's page in the system's settings. */
export const openAppSettings = () => Linking.openSettings().catch(ignore);

/** Only Android lets an app open the date settings; elsewhere the app's own page is the nearest way there. */
export const openDateSettings = () =>
  Platform.OS === 'android' ? Linking.sendIntent('android.settings.DATE_SETTINGS').catch(ignore) : openAppSettings();
