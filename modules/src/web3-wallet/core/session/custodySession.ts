import { decodeJWT } from 'modules/shared/decodeJWT';
import { app } from 'packages/network/call/app';
import { currentSignIn } from 'packages/network/call/signIn';
import { crashReports } from 'packages/platform/crashReports';
import { type KeyCustody, keyCustody } from 'packages/platform/keyCustody';
import { customerMemory } from 'packages/storage';
import { Mutex } from 'packages/utils/Mutex';
import { K_TRACKING_DOVRA_WEB3_FORDEFI_ERROR } from '../events';
import { type W3WWallet, wallet } from '../records';
import { useW3WStore } from '../useW3WStore';
import { renewToken, sendWeb3, web3Request } from './requests';

/** No kit, no wallet: this phone, or this browser, can't hold the keys of one. */
export const K_IS_UNSUPPORTED_DEVICE = keyCustody === undefined;

const getWalletList = () =>
  web3Request({
    url: '/v3/web3wallet/wallets',
    // Pages say in their own place what has failed, or what is missing.
    showSnackbarOnError: false,
    answer: { data: { wallets: [wallet] } },
  });

type Login = { token: string; needsRecovery: Promise<boolean> };

/** The kit's log-in of the customer who is here now. It goes with them, and the next one begins anew. */
const session = customerMemory<{ login?: Login }>(() => ({}));

const kit = (): KeyCustody => {
  if (!keyCustody) throw new Error('This device has no kit for keys');
  return keyCustody;
};

/** The kit has one customer at a time: a late log-in of the last one must not end after that of the next. */
const logIns = new Mutex();

function logIn(token: string): Promise<boolean> {
  const signIn = currentSignIn();
  return logIns.runExclusive(async () => {
    await kit().initSdk();
    signIn.mustLast();
    const { vendor } = decodeJWT<{ vendor: { token: string } }>(token);
    const { deviceState } = await kit().loginWeb3(vendor.token);
    if (deviceState === 'Error') throw new Error('The kit could not log in');
    return deviceState === 'RecoveryRequired';
  });
}

/**
 * Logs the customer in to the kit, once for all who wait. A log-in that has failed is tried again by the next who needs
 * one, and a new web3 token brings a new log-in without ending what is under way.
 */
async function ready(): Promise<{ own: typeof session.current; needsRecovery: boolean }> {
  const own = session.current;
  const signIn = currentSignIn();
  if (!useW3WStore.getState().W3WJwt.W3WJwt) await renewToken();
  signIn.mustLast();
  const token = useW3WStore.getState().W3WJwt.W3WJwt;
  if (own.login?.token !== token) {
    const login: Login = { token, needsRecovery: logIn(token) };
    own.login = login;
    login.needsRecovery.catch((error: { code?: unknown; message?: string }) => {
      if (own.login === login) own.login = undefined;
      // No more than that: the error of a request has both tokens in it.
      app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_FORDEFI_ERROR, { code: error.code, message: error.message });
    });
  }
  const needsRecovery = await own.login!.needsRecovery;
  signIn.mustLast();
  return { own, needsRecovery };
}

/** From here on this device has the keys, whatever the log-in said. */
function canSign(own: typeof session.current): void {
  if (own.login) own.login = { ...own.login, needsRecovery: Promise.resolve(false) };
}

/** The kit says why in a text that may itself be a record. */
function textOf({ code, message }: { code?: unknown; message?: string }): string {
  try {
    const { text } = JSON.parse(message ?? '') as { text?: string };
    if (text) return text;
  } catch {
    // A plain text.
  }
  return `code: ${code}, message: ${message}`;
}

/** All that needs the customer's keys. Nothing starts until one of these is called, and each rejects when it has failed. */
export const custodySession = {
  /** Only an empty list says that the customer has no wallet. */
  getWallets: async (): Promise<W3WWallet[]> => (await sendWeb3(getWalletList)).data.data.wallets,

  /** The log-in makes the keys of whoever has none. */
  generateKeys: async (): Promise<void> => void (await ready()),

  needRecovery: async (): Promise<boolean> => (await ready()).needsRecovery,

  async backupKeyset(passphrase: string): Promise<void> {
    if ((await ready()).needsRecovery) throw new Error('The keys are not on this device');
    await kit().backupKeyset(passphrase);
  },

  async recoverKeyset(passphrase: string): Promise<void> {
    const { own } = await ready();
    await kit().recoverKeyset(passphrase);
    canSign(own);
  },

  /** Resolves with nothing once it is signed, and with the reason when it isn't. */
  async signTransaction(vendorTransactionId: string): Promise<string | undefined> {
    await ready();
    try {
      await kit().signTransaction(vendorTransactionId);
    } catch (error) {
      const text = textOf(error as Error);
      crashReports.log(`FORDEFI SDK ERROR (signTransaction): ${text}`);
      return text;
    }
  },
};

/** The same for components. */
export const useW3WWalletVendor = () => custodySession;
