import { openStore } from 'packages/platform/keyValueStore';
import type { DriveRefusal, DriveSession, GoogleDrive } from './types';

export type { DriveRefusal, DriveSession, GoogleDrive } from './types';

const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;
const address = `${sandbox}/google`;

const ACCOUNT = 'account';
const LOOK_MS = 200;
const device = openStore({ id: 'google-account' });
const saved = (): DriveSession | undefined => JSON.parse(device.getString(ACCOUNT) ?? 'null') ?? undefined;

const refusal = (code: DriveRefusal['code']): DriveRefusal => ({ code });

/** The sandbox plays Google in a window of its own, where the customer chooses an account or closes it. */
function chooseAccount(): Promise<DriveSession> {
  const choice = window.open(`${address}/choose`, 'google', 'width=420,height=560');
  return new Promise((resolve, reject) => {
    const settle = (end: () => void) => {
      clearInterval(watch);
      window.removeEventListener('message', listen);
      end();
    };
    const listen = ({ source, data }: MessageEvent) => {
      if (source !== choice) return;
      // It stays open until here, so that one that closes by itself is one that the customer has closed.
      choice?.close();
      settle(() => (data.accessToken ? resolve(data) : reject(refusal('permissionNotGranted'))));
    };
    window.addEventListener('message', listen);
    // No event tells that a window of another page has been closed.
    const watch = setInterval(() => {
      if (!choice || choice.closed) settle(() => reject(refusal('signInCanceled')));
    }, LOOK_MS);
  });
}

export const googleDrive: GoogleDrive = {
  address,
  isAvailable: async () => sandbox !== undefined,
  currentEmail: async () => saved()?.email,
  async open(isNew) {
    const account = (!isNew && saved()) || (await chooseAccount());
    device.set(ACCOUNT, JSON.stringify(account));
    return account;
  },
  leave: async () => device.delete(ACCOUNT),
  forgetToken: async () => {},
};
