/** Version 3 answers in a shape of its own, and may ask for a code in a successful answer. */
export const isUseAPIV3 = (config?: { url?: string }): boolean => config?.url?.includes('/v3/') ?? false;
