import { writeDate } from 'packages/utils/writeDate';

/** "5 Aug 2026 14:05": when a point of a chart was. */
export const formatMoment = (time: number): string => writeDate(time, 'D MMM YYYY HH:mm');
