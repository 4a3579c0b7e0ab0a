import {
  custodySession,
  K_W3W_EVENT_NAMES,
  openWallets,
  useW3WStore,
  w3wEventBus,
} from 'modules/web3-wallet/core/public';
import { useAuthBoundStore } from 'packages/auth';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { activeEnvironmentConfig } from 'packages/config';
import i18n, { loadPageTexts } from 'packages/i18n';
import { app } from 'packages/network/call/app';
import { currentSignIn } from 'packages/network/call/signIn';
import { tellOtherTabs } from 'packages/platform/otherTabs';
import { openWalletConnect, type WalletConnect } from 'packages/platform/walletConnect';
import { encryptedKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { steadyNow } from 'packages/utils/steadyNow';
import {
  K_TRACKING_DOVRA_WEB3_FAILED_WALLETCONNECT_CONNECTION,
  K_TRACKING_DOVRA_WEB3_SUCCESSFUL_WALLETCONNECT_CONNECTION,
} from './events';
import { answerProposal } from './proposals/answerProposal';
import { answerRequest, ELSEWHERE } from './requests/answerRequest';
import { isOf, ownAddresses, useSessionStore } from './sessions';
import { tellNotConnected } from './tellNotConnected';

/** Longer than any dapp takes to say what it wants. */
const PATIENCE_MS = 15_000;

let opening: Promise<WalletConnect> | undefined;
/** What the customer is asked, or waits to be; by the id of the question. */
const open = new Map<number, { topic?: string; controller: AbortController }>();
/** Each tab of a browser hears of each request: what one signs for, or refuses, is no question in the others any more. */
const taken = new Set<number>();
const tellTaken = tellOtherTabs<number>('walletconnect-request', (id) => {
  taken.add(id);
  open.get(id)?.controller.abort(ELSEWHERE);
});
/** The pairing that is under way hears of the dapp's first word. */
let onProposed = () => {};

const refresh = (kit: WalletConnect) => useSessionStore.setState({ sessions: kit.sessions() });

function wallet(): Promise<WalletConnect> {
  const { WALLETCONNECT_PROJECT_ID, WALLETCONNECT_METADATA, WALLETCONNECT_RELAY_URL, WALLETCONNECT_VERIFY_URL } =
    activeEnvironmentConfig;
  opening ??= openWalletConnect(
    {
      projectId: WALLETCONNECT_PROJECT_ID ?? '',
      relayUrl: WALLETCONNECT_RELAY_URL,
      verifyUrl: WALLETCONNECT_VERIFY_URL,
      metadata: WALLETCONNECT_METADATA,
      storage: encryptedKVStore,
    },
    {
      onProposal: async (proposal) => {
        onProposed();
        const controller = new AbortController();
        open.set(proposal.id, { controller });
        const kit = await wallet();
        // A link may have led here before any page has looked for the wallet.
        await findWallet().catch(() => {});
        const isConnected = await answerProposal(kit, proposal, controller.signal).catch(() => false);
        open.delete(proposal.id);
        refresh(kit);
        if (!isConnected) return;
        const { name } = proposal.asker;
        const screen = useW3WStore.getState().W3WID.walletConnectSource;
        app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_SUCCESSFUL_WALLETCONNECT_CONNECTION, { dappName: name, screen });
        w3wEventBus.next({ name: K_W3W_EVENT_NAMES.WALLET_CONNECT_SUCCESS_CONNECTION, params: { site: name } });
      },
      onRequest: () => void attend(),
      onExpired: (id) => open.get(id)?.controller.abort(),
      onEnded: async (topic) => {
        const asked = [...open.values()].filter((each) => each.topic === topic);
        for (const { controller } of asked) controller.abort();
        refresh(await wallet());
        if (asked.length) SnackbarService.show({ description: i18n.t('web3.wallet_connect.ended.snackbar') });
      },
    },
  ).then(
    (kit) => {
      refresh(kit);
      return kit;
    },
    (error) => {
      // The next caller tries again.
      opening = undefined;
      throw error;
    },
  );
  return opening;
}

/** Whose wallet it is may not be known yet: no page has needed it. */
async function findWallet(): Promise<string[]> {
  if (ownAddresses().length || !useAuthBoundStore.getState().auth.isLoggedIn) return ownAddresses();
  const signIn = currentSignIn();
  const wallets = await custodySession.getWallets();
  if (signIn.isOver()) return [];
  openWallets(wallets);
  return ownAddresses();
}

/** Sees to each request once. What was connected by another customer gets nothing, and ends. */
async function attend(): Promise<void> {
  const kit = await wallet();
  const own = await findWallet().catch(() => []);
  if (!own.length) return;
  const foreign = kit.sessions().filter((session) => !isOf(own, session));
  for (const { topic } of foreign) {
    void kit.disconnect(topic).then(
      () => refresh(kit),
      () => {},
    );
  }
  // Their ids begin with the moment at which they were sent.
  for (const request of kit.requests().sort((one, other) => one.id - other.id)) {
    const { id, topic } = request;
    if (open.has(id) || taken.has(id) || foreign.some((session) => session.topic === topic)) continue;
    const controller = new AbortController();
    open.set(id, { topic, controller });
    void answerRequest(kit, request, controller.signal, () => tellTaken(id)).finally(() => {
      open.delete(id);
      refresh(kit);
    });
  }
}

let isListening = false;

/** Requests wait until their customer is there. */
export async function listen(): Promise<void> {
  if (!isListening) {
    isListening = true;
    const look = () => void attend().catch(() => {});
    useAuthBoundStore.subscribe(({ auth }, before) => auth.isLoggedIn && !before.auth.isLoggedIn && look());
    useW3WStore.subscribe(({ W3WID }, before) => W3WID.walletIDs !== before.W3WID.walletIDs && look());
  }
  await loadPageTexts();
  await attend();
}

const soon = <Result>(work: Promise<Result>) =>
  Promise.race([
    work,
    new Promise<never>((_, reject) => setTimeout(() => reject(new Error('Nobody has answered')), PATIENCE_MS)),
  ]);

let isPairing = false;
/** Until this time, links are ignored that a page opens by itself. */
let deafUntil = 0;

async function connect(uri: string): Promise<void> {
  const proposed = new Promise<void>((resolve) => {
    onProposed = resolve;
  });
  await soon(
    wallet()
      .then((kit) => kit.pair(uri))
      .then(() => proposed),
  );
}

export async function pair(uri: string, source: string): Promise<void> {
  const isFromPage = source === 'W3WBrowserScreen';
  // The camera goes on seeing a code, and some pages open their link twice.
  if (isPairing || (isFromPage && steadyNow() < deafUntil)) return;
  isPairing = true;
  useW3WStore.getState().W3WID.setWalletConnectSource(source);
  try {
    // A page could open dead links again and again, and nobody would get out of it any more.
    await (isFromPage ? connect(uri) : coverWhile(() => connect(uri)));
    void listen();
  } catch (error) {
    if (isFromPage) deafUntil = steadyNow() + PATIENCE_MS;
    // The link holds the key of the connection.
    const reason = String(error).replaceAll(uri, 'wc:…');
    app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_FAILED_WALLETCONNECT_CONNECTION, { reason, screen: source });
    tellNotConnected();
  } finally {
    isPairing = false;
  }
}

export async function disconnect(topic: string): Promise<void> {
  const kit = await wallet();
  await soon(kit.disconnect(topic)).finally(() => refresh(kit));
}

export async function disconnectAll(): Promise<void> {
  const kit = await wallet();
  await soon(Promise.all(kit.sessions().map(({ topic }) => kit.disconnect(topic)))).finally(() => refresh(kit));
}
