import { Platform } from 'react-native';

/** A browser belongs to neither store and is shown the Google one. */
export const ownStorePage = ({ apple, google }: { apple: string; google: string }) =>
  Platform.OS === 'ios' ? apple : google;
