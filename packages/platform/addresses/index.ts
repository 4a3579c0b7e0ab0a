import { Linking } from 'react-native';

/** The address that launched the app, if one did. */
export const getInitialAddress = () => Linking.getInitialURL();

/** Addresses that the system hands to the running app. */
export function subscribeToAddresses(listener: (address: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Hands an address to the system; one of the app's own comes back through the subscription. */
export const openAddress = (address: string): Promise<unknown> => Linking.openURL(address);

/** Addresses on phones are always whole. */
export const wholeAddress = (address: string): string => address;
