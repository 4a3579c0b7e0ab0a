/**
 * Tells from a product's type whether it is locked, and for how long.
 */
export const isLockedEarn = (type: string) => type.includes('locked');

/** "30" for "locked_earn_30". */
export const lockedDays = (type: string) => /locked_earn_(\d+)/.exec(type)?.[1];
