import axios from 'axios';
import { restart } from '../reload';

const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;

/** A browser has the latest version whenever it loads the page. */
export async function checkForUpdate(): Promise<void> {}

/** There is no store to ask, but in builds that speak to the sandbox. */
export async function hasNewVersion(): Promise<boolean> {
  if (sandbox === undefined) return false;
  const answer = await axios.get(`${sandbox}/store`).catch(() => undefined);
  return answer?.data.hasNewVersion === true;
}

export const getNewVersion = (_storeAddress: string): void => restart();
