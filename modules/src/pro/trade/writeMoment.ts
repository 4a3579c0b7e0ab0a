import { writeDate } from 'packages/utils/writeDate';

/** "5 Aug 2026, 14:05", as all histories of Pro write it. */
export const writeMoment = (moment: number): string => writeDate(moment, 'D MMM YYYY, HH:mm');
