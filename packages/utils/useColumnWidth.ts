import { Platform, useWindowDimensions } from 'react-native';

/** In a wider window the app stays a column in the middle: lines remain readable, and buttons near their words. */
export const COLUMN_WIDTH = 600;

/** What a screen has from side to side. */
export function useColumnWidth(): number {
  const { width, height } = useWindowDimensions();
  // Only a video turns with the phone, and it fills the screen.
  const isTurnedPhone = Platform.OS !== 'web' && width > height && height < COLUMN_WIDTH;
  return isTurnedPhone ? width : Math.min(width, COLUMN_WIDTH);
}
