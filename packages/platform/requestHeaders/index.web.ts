/** A browser sets these by itself and refuses any others. */
export const connectionHeaders = (_userAgent: string): Record<string, string> => ({});
