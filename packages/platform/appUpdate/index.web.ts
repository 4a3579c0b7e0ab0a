import { restart } from '../reload';

/** A browser has the latest version whenever it loads the page. */
export async function checkForUpdate(): Promise<void> {}

export const getNewVersion = (_storeAddress: string): void => restart();
