/** A browser has no advertising id. */
export const requestAdvertisingId = async (): Promise<string | undefined> => undefined;
