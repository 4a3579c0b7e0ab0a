import { useWindowDimensions } from 'react-native';

/** In a wider window the app stays a column in the middle: lines remain readable, and buttons near their words. */
export const COLUMN_WIDTH = 600;

/** What a screen has from side to side. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, COLUMN_WIDTH);
