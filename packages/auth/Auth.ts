import { restart } from 'packages/platform/reload';
import { defaultKVStore, type EncryptedKeyValueStore, saveNothingMore } from 'packages/storage';
import { type SignIn, useAuthBoundStore } from './useAuthBoundStore';

const KEY = 'sign-in';

type SavedSignIn = { auth?: Partial<SignIn['auth']>; jwt?: Partial<SignIn['jwt']> };

function parse(text: string | undefined): SavedSignIn {
  try {
    return JSON.parse(text ?? '{}') ?? {};
  } catch {
    return {};
  }
}

const restore = (saved: SavedSignIn) =>
  useAuthBoundStore.setState(({ auth, jwt }) => ({
    auth: { ...auth, user: undefined, ...saved.auth },
    jwt: { ...jwt, ...saved.jwt },
  }));

let stop = () => {};

export const Auth = {
  /**
   * Start-up hands over the store that keeps the sign-in between two runs of the app. It holds the token, so only an
   * encrypted store will do. The sign-in is there when the call returns: no customer is taken for a guest at first.
   */
  setKVStore(store: EncryptedKeyValueStore): void {
    stop();
    let current = store.getString(KEY);
    restore(parse(current));

    const save = (state: SignIn) => {
      const text = JSON.stringify(state);
      if (text === current) return;
      current = text;
      try {
        store.set(KEY, text);
      } catch {
        // The device is full. This sign-in ends with the app, and an earlier one must not come back in its place.
        current = undefined;
        store.delete(KEY);
      }
    };
    const follow = (key: string) => {
      const text = key === KEY ? store.getString(KEY) : current;
      if (text === current) return;
      // Another tab of the same browser. What this one has loaded for its customer is not for the next one to see.
      const saved = parse(text);
      if (saved.auth?.user?.email !== useAuthBoundStore.getState().auth.user?.email) {
        saveNothingMore();
        return restart();
      }
      current = text;
      restore(saved);
    };
    const stops = [useAuthBoundStore.subscribe(save), store.subscribe(follow)];
    stop = () => {
      for (const end of stops) end();
    };
  },

  /** Earlier versions kept the sign-in in the record of the retail app, where anyone with the phone's files reads it. */
  migrateIfNeeded(storageKey: string): void {
    const record = parse(defaultKVStore.getString(storageKey)) as { state?: SavedSignIn };
    const { auth, jwt, ...state } = record.state ?? {};
    if (!auth && !jwt) return;
    if (!useAuthBoundStore.getState().auth.user) restore({ auth, jwt });
    defaultKVStore.set(storageKey, JSON.stringify({ ...record, state }));
  },
};
