import { selectorOf, toAddress, topicOf, wordsOf } from '../chains/abi.ts';
import type { Call } from '../chains/evmChain.ts';
import type { Chains } from './chains.ts';
import { type Nft, nfts } from './nfts.ts';
import { coinOf, type EvmBlockchain, type Token } from './tokens.ts';

type Log = { address: string; topics: string[]; data: string };
type Result = { status: string; logs: Log[] };

export type Trial = {
  hasFailed: boolean;
  changes: { asset: Token | Nft; units: bigint }[];
  /** Who may take what from then on. */
  permissions: { to: string; name: string; isUnlimited: boolean }[];
};

const events = {
  transfer: 'Transfer(address,address,uint256)',
  nftTransfer: 'TransferSingle(address,address,address,uint256,uint256)',
  approval: 'Approval(address,address,uint256)',
  approvalOfAll: 'ApprovalForAll(address,address,bool)',
};
/** In its trials the chain writes transfers of its own coin as if that were a contract here. */
const COIN = `0x${'ee'.repeat(20)}`;
/** More than anybody has counts as no limit. */
const UNLIMITED = 2n ** 255n;

/** Runs a call without a block, and tells all that it would do to its sender. */
export async function tryCall(chains: Chains, chain: EvmBlockchain, from: string, call: Call): Promise<Trial> {
  const calls = [{ from, to: call.to, value: `0x${call.value.toString(16)}`, data: call.data }];
  const question = { blockStateCalls: [{ calls }], traceTransfers: true };
  type Answer = { calls: Result[] }[];
  const result = await chains.evm[chain]
    .rpc<Answer>('eth_simulateV1', question, 'latest')
    .then(([block]) => block!.calls[0]!)
    // Whoever has too little can't even try.
    .catch((): Result => ({ status: '0x0', logs: [] }));
  const trial: Trial = { hasFailed: result.status !== '0x1', changes: [], permissions: [] };
  if (trial.hasFailed) return trial;

  const moved = new Map<Token | Nft, bigint>();
  const move = (asset: Token | Nft | undefined, [giver, taker]: string[], units: bigint) => {
    if (!asset) return;
    const change = (taker === from ? units : 0n) - (giver === from ? units : 0n);
    moved.set(asset, (moved.get(asset) ?? 0n) + change);
  };
  for (const { address, topics, data } of result.logs) {
    const place = toAddress(address);
    const what = address.toLowerCase() === COIN ? coinOf(chain) : chains.whatAt(chain, place);
    const [topic, ...people] = topics;
    const is = (event: keyof typeof events) => topic === topicOf(events[event]);
    const named = people.map((topic) => toAddress(topic));
    const words = wordsOf(data);
    const token = what && 'symbol' in what ? what : undefined;
    if (is('transfer')) move(token, named, words[0]!);
    if (is('nftTransfer')) {
      const nft = nfts.find(({ collection, tokenId }) => collection === what && BigInt(tokenId) === words[0]);
      move(nft, named.slice(1), words[1]!);
    }
    const isPermission = is('approval') || is('approvalOfAll');
    if (isPermission && named[0] === from && words[0]) {
      const isUnlimited = is('approvalOfAll') || words[0] >= UNLIMITED;
      trial.permissions.push({ to: named[1]!, name: token?.symbol ?? what?.name ?? '', isUnlimited });
    }
  }
  trial.changes = [...moved].filter(([, units]) => units).map(([asset, units]) => ({ asset, units }));
  return trial;
}

/** Lets somebody take as much of a token as they like. */
export const permissionFor = (to: string) =>
  `${selectorOf('approve(address,uint256)')}${BigInt(to).toString(16).padStart(64, '0')}${'f'.repeat(64)}`;
