/** "09 00" */
export const hourOption = (hour: number) => `${String(hour).padStart(2, '0')} 00`;

/** The hours of a day from one of them on. */
export const hoursFrom = (first: number) => Array.from({ length: 24 - first }, (_, index) => first + index);
