import {
  CloudError,
  cloudStorage,
  custodySession,
  K_CLOUD_SERVICE,
  K_STORAGE_WEB3_WALLET_CREATED_DATE,
  K_TRACKING_DOVRA_WEB3_CREATE_WALLET_ERROR,
  K_TRACKING_DOVRA_WEB3_CREATE_WALLET_SUCCESS,
  readBackup,
  recoverKeys,
  secureKeys,
  sendWeb3,
  uploadBackup,
  useW3WStore,
  type WalletOwner,
  wallet,
  web3Request,
} from 'modules/web3-wallet/core/public';
import { useAuthBoundStore } from 'packages/auth';
import i18n from 'packages/i18n';
import { reasonOf } from 'packages/network';
import { app } from 'packages/network/call/app';
import { currentSignIn } from 'packages/network/call/signIn';
import { text } from 'packages/network/form';
import { customerStore, defaultKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { create } from 'zustand';
import { enterWallet, isOnTheWay } from '../gate/useWeb3Gate';

/** In their order; each is what the customer reads while it runs. */
export const steps = [
  'web3.onboard.creating_wallet.label',
  'web3.onboard.generating_key.label',
  'web3.onboard.securing_wallet.label',
  'web3.onboard.backup_wallet.label',
  'web3.onboard.almost_ready.label',
] as const;

/** "elsewhere": another phone has made the keys, and their backup isn't where the customer has let us look. */
type Creation = { state: 'none' | 'running' | 'failed' | 'elsewhere' | 'done'; step: number };

/** One creation at a time, whatever page shows it. It belongs to the customer who began it. */
export const useCreation = customerStore(create<Creation>(() => ({ state: 'none', step: 0 })));

const postWallet = (name: string) =>
  web3Request({
    url: '/v3/web3wallet/wallets',
    method: 'post',
    data: { name },
    answer: { data: { id: text, status: text } },
  });
const refreshWallets = () =>
  web3Request({ url: '/v3/web3wallet/wallets/refresh', answer: { data: { wallets: [wallet] } } });

class KeysElsewhere extends Error {}

/** Keys that another phone has made come from the backup; without one, nobody has them here. */
async function fetchKeys(owner: WalletOwner, isNewAccount: boolean): Promise<void> {
  const folder = await cloudStorage(K_CLOUD_SERVICE).requestSession(isNewAccount);
  const passphrase = await readBackup(folder, owner);
  if (!passphrase) throw new KeysElsewhere('The keys are on another phone');
  await recoverKeys(owner, passphrase);
}

/**
 * Each step can be repeated, so that whoever was cut off goes on from where they were. The exchange lists the wallet only
 * after the last one: a wallet whose key isn't safe is none.
 */
async function make(userId: string, fullname: string, isNewAccount: boolean, onStep: (step: number) => void) {
  const signIn = currentSignIn();
  const begin = (step: number) => {
    signIn.mustLast();
    onStep(step);
  };

  begin(0);
  const { data } = await sendWeb3(() => postWallet(`${fullname}'s wallet`));
  const { id: walletId, status } = data.data;
  const owner = { userId, walletId };
  begin(1);
  const isElsewhere = await custodySession.needRecovery();
  if (isElsewhere) await fetchKeys(owner, isNewAccount);
  begin(2);
  // Keys that were locked before keep their passphrase, which the upload looks for if need be.
  if (status !== 'SUCCESS') await secureKeys(owner);
  begin(3);
  await uploadBackup({ owner, forceNewSession: isNewAccount && !isElsewhere });
  begin(4);
  const { data: refreshed } = await sendWeb3(refreshWallets);
  if (!refreshed.data.wallets.some(({ id }) => id === walletId)) throw new Error('The wallet is not listed');
  signIn.mustLast();
  const { setWalletID, setWalletIDs } = useW3WStore.getState().W3WID;
  setWalletID(walletId);
  setWalletIDs(refreshed.data.wallets);
}

/** Begins, or goes on after a failure. Whoever comes while it runs finds it running. */
export async function createWallet(): Promise<void> {
  const { user } = useAuthBoundStore.getState().auth;
  const { state } = useCreation.getState();
  if (!user || state === 'running') return;
  const signIn = currentSignIn();
  const show = (news: Partial<Creation>) => {
    if (!signIn.isOver()) useCreation.setState(news);
  };
  show({ state: 'running', step: 0 });
  try {
    await make(user.user_id, user.fullname ?? '', state === 'elsewhere', (step) => show({ step }));
    defaultKVStore.set(K_STORAGE_WEB3_WALLET_CREATED_DATE, new Date().toISOString());
    app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_CREATE_WALLET_SUCCESS);
    if (signIn.isOver()) return;
    show({ state: 'done' });
    SnackbarService.show({ type: 'dark', description: i18n.t('web3.wallet_creation.success') });
    await enterWallet();
  } catch (error) {
    app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_CREATE_WALLET_ERROR, { errorMessage: reasonOf(error) });
    if (signIn.isOver()) return;
    const isElsewhere = error instanceof CloudError && error.code === 'savedElsewhere';
    const state = isElsewhere || error instanceof KeysElsewhere ? 'elsewhere' : 'failed';
    show({ state });
    // Whoever looks at something else waits to hear of it.
    if (!isOnTheWay())
      SnackbarService.show({ type: 'danger', description: i18n.t(`web3.onboard.creation.${state}.title`) });
  }
}
