import { Linking } from 'react-native';

export const canOpenOtherApps: boolean = true;

/** Hands an address to the app that is made for it; without such an app nothing happens. */
export const openOtherApp = (address: string): Promise<unknown> => Linking.openURL(address).catch(() => {});
