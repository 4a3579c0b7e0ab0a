import { Linking } from 'react-native';

export const canOpenOtherApps: boolean = true;

/** Hands an address to the app that is made for it; false when there is no such app. */
export const openOtherApp = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
