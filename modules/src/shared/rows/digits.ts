import { bn } from 'packages/utils/bn';

/**
 * Whole amounts as they are typed and shown: "1500000" and "1.500.000". They know no decimals: a server's "12.5" would
 * become 125, so amounts with decimals take the functions of the amount kit.
 */
export const unformat = (value: unknown = ''): string => String(value ?? '').replace(/[^0-9]/g, '') || '0';

export const format = (value?: unknown): string => bn(unformat(value)).toFormat();
