import type { KeyCustody } from './types';

export type { KeyCustody } from './types';

const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;

const kit = () => import('./sandboxKeyCustody').then(({ sandboxKeyCustody }) => sandboxKeyCustody(sandbox!));
let started: ReturnType<typeof kit> | undefined;
const start = () => {
  started ??= kit();
  return started;
};

/** No browser ever holds real keys: only a build that speaks to the sandbox has a web3 wallet there, with test keys. */
export const keyCustody: KeyCustody | undefined =
  sandbox === undefined
    ? undefined
    : {
        initSdk: async () => void (await start()),
        loginWeb3: async (token) => (await start()).loginWeb3(token),
        backupKeyset: async (passphrase) => (await start()).backupKeyset(passphrase),
        recoverKeyset: async (passphrase) => (await start()).recoverKeyset(passphrase),
        signTransaction: async (id) => (await start()).signTransaction(id),
      };
