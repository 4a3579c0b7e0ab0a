import { useWindowDimensions } from 'react-native';

/** Even a low window shows a line that can be read. */
const LEAST = 160;

/** A share of what the window has left beside `taken` points. */
export const useChartHeight = (taken = 350) => Math.max(LEAST, (useWindowDimensions().height - taken) * 0.375);
