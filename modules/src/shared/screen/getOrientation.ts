/*
 * Compares the window's sides afresh at each call; a square window counts as portrait.
 */
import { Dimensions } from 'react-native';

export const LANDSCAPE = 'landscape';
export const PORTRAIT = 'portrait';

export function getOrientation() {
  const { width, height } = Dimensions.get('window');
  return width > height ? LANDSCAPE : PORTRAIT;
}
