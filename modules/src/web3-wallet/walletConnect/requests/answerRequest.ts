import { ChainType, getBlockchains, sendWeb3, useW3WStore } from 'modules/web3-wallet/core/public';
import { askForSignature, followSignature, fromBase64, toBase58, type Wanted } from 'modules/web3-wallet/dapps/public';
import type { SessionRequest, WalletConnect } from 'packages/platform/walletConnect';
import { customerKey, encryptedKVStore } from 'packages/storage';
import { fetchWithRetries } from 'packages/utils/fetchWithRetries';
import { dappOf } from '../dappOf';
import { isOf, ownAddresses } from '../sessions';
import { wantedBy } from './wantedBy';

const SWITCH = 'wallet_switchEthereumChain';
const signing = [
  'personal_sign',
  'eth_signTypedData_v4',
  'eth_sendTransaction',
  'eth_signTransaction',
  'solana_signMessage',
  'solana_signTransaction',
];

/** What was about to be signed for each request. The app may end before its dapp has the answer, and nobody signs twice. */
const begun = {
  key: customerKey('WALLETCONNECT_BEGUN'),
  all(): Record<number, { kind: Wanted['kind']; id: string } | undefined> {
    try {
      return JSON.parse(encryptedKVStore.getString(begun.key) ?? '{}');
    } catch {
      return {};
    }
  },
  set(request: number, signature?: { kind: Wanted['kind']; id: string }) {
    try {
      encryptedKVStore.set(begun.key, JSON.stringify({ ...begun.all(), [request]: signature }));
    } catch {
      // The device is full. What signs has to take a note as well, and tells the customer why it can't.
    }
  },
};

async function switchChain(kit: WalletConnect, { topic, chain, params }: SessionRequest): Promise<void> {
  const [{ chainId }] = params as [{ chainId: string }];
  const family = chain.split(':')[0];
  const number = BigInt(chainId).toString();
  const next = `${family}:${number}`;
  const sessions = kit.sessions().filter((session) => isOf(ownAddresses(), session));
  const isKnown =
    sessions.some((session) => session.topic === topic && session.chains.includes(next)) ||
    (await sendWeb3(getBlockchains)).data.data.blockchains.some(({ chain_id }) => chain_id === number);
  if (!isKnown) throw new Error('No such network');
  const address = useW3WStore.getState().W3WID.getWalletAddress(ChainType.evm);
  // A dapp that is closed would keep the others waiting.
  for (const other of sessions) {
    if (other.topic !== topic) void kit.switchChain(other.topic, next, address).catch(() => {});
  }
  await kit.switchChain(topic, next, address);
}

/** Without a line the answer waits, for as long as the dapp does. */
const deliver = (kit: WalletConnect, { topic }: SessionRequest, send: () => Promise<void>) =>
  fetchWithRetries({
    retryableFunction: () => send().then(() => true),
    isValidResponse: (isSent) => isSent === true || !kit.sessions().some((session) => session.topic === topic),
    maxRetries: 100,
    waitSeconds: 5,
  });

/** The reason for closing a question here because another tab of the browser answers it. */
export const ELSEWHERE = 'elsewhere';

/** Every request gets one answer. `take` is called once it is for this tab alone to give it. */
export async function answerRequest(
  kit: WalletConnect,
  request: SessionRequest,
  signal: AbortSignal,
  take: () => void,
): Promise<void> {
  const { id, method } = request;
  const refuse = (why: Parameters<WalletConnect['refuse']>[1]) => deliver(kit, request, () => kit.refuse(request, why));
  if (method === SWITCH) {
    await switchChain(kit, request).then(
      () => deliver(kit, request, () => kit.answer(request, null)),
      () => refuse('notAllowed'),
    );
    return;
  }
  if (!signing.includes(method)) return void (await refuse('unknownMethod'));

  const { getWalletAddress } = useW3WStore.getState().W3WID;
  const own = { evm: getWalletAddress(ChainType.evm), solana: getWalletAddress(ChainType.solana) };
  const wanted = wantedBy(request, own);
  if (!wanted) return void (await refuse('failed'));
  const { kind } = wanted;
  const before = begun.all()[id];
  const outcome = await (before
    ? followSignature(before.kind, before.id)
    : askForSignature({
        ...wanted,
        dapp: dappOf(request.asker),
        signal,
        onSigning: (signature) => {
          take();
          begun.set(id, { kind, id: signature });
        },
      })
  ).catch(() => ({ is: 'failed' }) as const);
  if (signal.reason === ELSEWHERE) return;
  take();
  let isDelivered: boolean | undefined;
  if (outcome.is === 'signed') {
    const isSolana = kind === 'messageSolana' || kind === 'transactionSolana';
    const { signature } = outcome;
    const result = isSolana ? { signature: toBase58(fromBase64(signature) ?? new Uint8Array()) } : signature;
    isDelivered = await deliver(kit, request, () => kit.answer(request, result));
  } else {
    isDelivered = await refuse(outcome.is === 'refused' ? 'rejected' : 'failed');
  }
  // Without an answer it comes back with the next look at what is wanted, and must not be signed again.
  if (isDelivered) begun.set(id);
}
