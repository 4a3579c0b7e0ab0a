import { createHash } from 'node:crypto';
import { callData, encodeValues, selectorOf, toAddress, topicOf, type Value, wordsOf } from '../chains/abi.ts';
import contracts from '../chains/contracts.json' with { type: 'json' };
import { type Call, EvmChain } from '../chains/evmChain.ts';
import type { Transaction as SignedTransaction } from '../chains/transactions.ts';
import type { Clock } from '../clock.ts';
import { toBase58 } from './base58.ts';
import { type Collection, collections, type Nft, nfts } from './nfts.ts';
import { type Blockchain, blockchains, coinOf, type EvmBlockchain, type Token, tokens } from './tokens.ts';

export type Prices = SignedTransaction['fees'];

const BLOCK_MS = 3000;
/** How much there is of each token, all of it the exchange's at first. */
const SUPPLY = 1_000_000_000n;
/** How many there are of each NFT, which is enough for all who want one. */
const EDITION = 1_000_000n;

/** What a transaction does. `from` is whose money it is. */
export type Deed = { chain: Blockchain; from: string; to: string } & (
  | { kind: 'transfer'; asset: Token | Nft; units: bigint }
  /** From now on `to` may take so many. */
  | { kind: 'approval'; asset: Token; units: bigint }
  | { kind: 'swap'; asset: Token; units: bigint; received: Token; receivedUnits: bigint; slippage?: string }
  /** Anything else that a contract is asked for. */
  | { kind: 'call'; changes: { asset: Token | Nft; units: bigint }[] }
);

/** In the chain's own coin. */
export type Fee = { limit?: bigint; prices?: Prices; paid?: bigint };

/** Something that has happened on a chain, or waits to; its id is the one that the chain gives it. */
export type Movement = Deed & { id: string; time: number; state: 'waits' | 'done' | 'failed'; fee: Fee };

export const isNft = (asset: Token | Nft): asset is Nft => 'tokenId' in asset;

type Transaction = {
  hash: string;
  from: string;
  to: string | null;
  value: string;
  input: string;
  gas: string;
  gasPrice: string;
  maxFeePerGas?: string;
  maxPriorityFeePerGas?: string;
};
type Receipt = {
  status: string;
  gasUsed: string;
  effectiveGasPrice: string;
  logs: { topics: string[]; data: string }[];
};

const TRANSFER = 'transfer(address,uint256)';
const TRANSFER_FROM = 'transferFrom(address,address,uint256)';
const APPROVE = 'approve(address,uint256)';
const SWAP = 'swap(address,address,uint256,uint256)';
const SWAPPED = 'Swap(address,address,address,uint256,uint256)';
const NFT_TRANSFER = 'safeTransferFrom(address,address,uint256,uint256,bytes)';

function feeOf({ gas, gasPrice, maxFeePerGas, maxPriorityFeePerGas }: Transaction, receipt?: Receipt): Fee {
  return {
    limit: BigInt(gas),
    prices: maxFeePerGas
      ? { maxFeePerGas: BigInt(maxFeePerGas), maxPriorityFeePerGas: BigInt(maxPriorityFeePerGas!) }
      : { gasPrice: BigInt(gasPrice) },
    paid: receipt && BigInt(receipt.gasUsed) * BigInt(receipt.effectiveGasPrice),
  };
}

/** By how much something changes what an address has. */
function changeOf({ fee, ...deed }: Movement, owner: string, asset: Token | Nft): bigint {
  let change = 0n;
  if (deed.from === owner) {
    if ('isNative' in asset && asset.isNative) change -= fee.paid ?? 0n;
    if (deed.kind === 'swap' && deed.received === asset) change += deed.receivedUnits;
    if ((deed.kind === 'swap' || deed.kind === 'transfer') && deed.asset === asset) change -= deed.units;
    if (deed.kind === 'call') for (const each of deed.changes) if (each.asset === asset) change += each.units;
  }
  return deed.kind === 'transfer' && deed.asset === asset && deed.to === owner ? change + deed.units : change;
}

/**
 * Which account makes a contract. What every wallet has on both chains has one maker, and so the same address on both; no
 * other address says something else on the other chain.
 */
const makerOf = (what: Token | Collection) =>
  'isPinned' in what && what.isPinned ? 0 : what.chain === 'ethereum' ? 1 : 2;

/** The chains of the web3 wallet as one world. They start with the first who asks for something on them. */
export class Chains {
  readonly evm: Record<EvmBlockchain, EvmChain>;
  /** As long as this is set, no block comes by itself. */
  areBlocksHeld = false;
  private readonly clock: Clock;
  /** By token, and by collection. */
  private readonly contracts = new Map<Token | Collection, string>();
  private readonly places = new Map<string, Token | Collection>();
  /** All that has happened, read from the blocks as they come. Solana is no more than this ledger. */
  private readonly done: Movement[] = [];
  /** What goes into Solana's next block. */
  private waiting: Movement[] = [];
  /** Told of all that has worked. */
  onDone: (movement: Movement) => void = () => {};
  /** When something that waits was first seen. */
  private readonly seen = new Map<string, number>();
  private readonly blocks = new Map<EvmBlockchain, number>();
  private beginning: Promise<void> | undefined;
  private mining: Promise<void> = Promise.resolve();
  private timer: NodeJS.Timeout | undefined;

  constructor(clock: Clock) {
    this.clock = clock;
    const chain = ({ chainId, options }: (typeof blockchains)[EvmBlockchain]) => new EvmChain(chainId, [...options]);
    this.evm = { ethereum: chain(blockchains.ethereum), optimism: chain(blockchains.optimism) };
  }

  private get all(): [EvmBlockchain, EvmChain][] {
    return Object.entries(this.evm) as [EvmBlockchain, EvmChain][];
  }

  begin(): Promise<void> {
    this.beginning ??= Promise.all(this.all.map(([name]) => this.deploy(name))).then(() => {
      this.timer = setInterval(() => {
        // The exchange may end while a block is on its way.
        if (!this.areBlocksHeld) this.mine().catch(() => {});
      }, BLOCK_MS).unref();
    });
    return this.beginning;
  }

  private async deploy(name: EvmBlockchain): Promise<void> {
    const chain = this.evm[name];
    await chain.open(this.clock.now());
    const own = tokens.filter((token) => token.chain === name && !token.isNative);
    const tokenCode = ({ name, symbol, decimals }: Token) => {
      const values: Value[] = [name, symbol, decimals, SUPPLY * 10n ** BigInt(decimals)];
      return contracts.Token + encodeValues(['string', 'string', 'uint8', 'uint256'], values);
    };
    const collectionCode = ({ names }: Collection) => {
      const ids = names.map((_, index) => BigInt(index + 1));
      return contracts.Collection + encodeValues(['uint256[]', 'uint256[]'], [ids, ids.map(() => EDITION)]);
    };
    const makers = await Promise.all([0, 1, 2].map((place) => chain.banker(place)));
    const make = async (what: Token | Collection, data: string) =>
      [what, await chain.pay({ data }, makers[makerOf(what)])] as const;
    const made = await Promise.all([
      ...own.map((token) => make(token, tokenCode(token))),
      ...collections.filter((each) => each.chain === name).map((each) => make(each, collectionCode(each))),
    ]);
    await chain.mine(this.clock.now());
    const about = blockchains[name];
    if ('baseFee' in about) await chain.setBaseFee(about.baseFee);
    for (const [what, hash] of made) {
      const receipt = await chain.rpc<{ contractAddress: string }>('eth_getTransactionReceipt', hash);
      const address = toAddress(receipt.contractAddress);
      this.contracts.set(what, address);
      this.places.set(`${name} ${address}`, what);
    }
    this.blocks.set(name, await this.latestBlock(name));
  }

  /** Who made something has all of it at first, and pays it out. */
  private maker = (what: Token | Collection) => this.evm[what.chain as EvmBlockchain].banker(makerOf(what));

  private latestBlock = async (name: EvmBlockchain) => Number(await this.evm[name].rpc<string>('eth_blockNumber'));

  /** The next block is mined even if the last one failed. */
  mine(): Promise<void> {
    // Whatever became of the last one.
    this.mining = this.mining
      .catch(() => {})
      .then(async () => {
        await Promise.all(this.all.map(([, chain]) => chain.mine(this.clock.now())));
        await Promise.all(this.all.map(([name]) => this.readBlocks(name)));
        this.settleSolana();
      });
    return this.mining;
  }

  /** Until the blocks that are on their way have come: a busy machine may be some behind. */
  catchUp = (): Promise<void> => this.mining.catch(() => {});

  private async readBlocks(name: EvmBlockchain): Promise<void> {
    const latest = await this.latestBlock(name);
    for (let number = (this.blocks.get(name) ?? 0) + 1; number <= latest; number += 1) {
      type Block = { timestamp: string; transactions: Transaction[] };
      const block = await this.evm[name].rpc<Block>('eth_getBlockByNumber', `0x${number.toString(16)}`, true);
      for (const transaction of block.transactions) {
        const receipt = await this.evm[name].rpc<Receipt>('eth_getTransactionReceipt', transaction.hash);
        const deed = this.read(name, transaction, receipt);
        if (!deed) continue;
        const state = receipt.status === '0x1' ? 'done' : 'failed';
        const about = { id: transaction.hash, time: Number(block.timestamp) * 1000, fee: feeOf(transaction, receipt) };
        this.settle({ ...deed, ...about, state });
      }
      this.blocks.set(name, number);
    }
  }

  private settle(movement: Movement): void {
    this.done.push(movement);
    if (movement.state === 'done') this.onDone(movement);
  }

  /** Nothing goes from whoever has too little by then. */
  private settleSolana(): void {
    const ready = this.waiting;
    this.waiting = [];
    for (const movement of ready) {
      const spent = movement.kind === 'transfer' || movement.kind === 'swap' ? movement.asset : undefined;
      const isThere =
        !spent || this.heldOnSolana(movement.from, spent) + changeOf(movement, movement.from, spent) >= 0n;
      this.settle({ ...movement, time: this.clock.now(), state: isThere ? 'done' : 'failed' });
    }
  }

  /** What a transaction does; undefined for those that make a contract. */
  private read(
    chain: EvmBlockchain,
    { from: sender, to: place, value, input }: Transaction,
    receipt?: Receipt,
  ): Deed | undefined {
    if (!place) return undefined;
    const [from, to] = [toAddress(sender), toAddress(place)];
    const is = (signature: string) => input.startsWith(selectorOf(signature));
    if (input === '0x') return { kind: 'transfer', chain, from, to, asset: coinOf(chain), units: BigInt(value) };
    const contract = this.places.get(`${chain} ${to}`);
    const words = wordsOf(`0x${input.slice(10)}`);
    const addressIn = (index: number) => toAddress(words[index]!);
    if (contract && 'symbol' in contract) {
      const asset = contract;
      if (is(TRANSFER)) return { kind: 'transfer', chain, from, to: addressIn(0), asset, units: words[1]! };
      if (is(TRANSFER_FROM))
        return { kind: 'transfer', chain, from: addressIn(0), to: addressIn(1), asset, units: words[2]! };
      if (is(APPROVE)) return { kind: 'approval', chain, from, to: addressIn(0), asset, units: words[1]! };
    } else if (contract && is(NFT_TRANSFER)) {
      const asset = nfts.find(({ collection, tokenId }) => collection === contract && BigInt(tokenId) === words[2])!;
      return { kind: 'transfer', chain, from: addressIn(0), to: addressIn(1), asset, units: words[3]! };
    } else if (is(SWAP)) {
      const [asset, received] = [0, 1].map((index) => this.tokenAt(chain, addressIn(index)));
      // The log tells what came of it; until then it is at least what was asked for.
      const log = receipt?.logs.find(({ topics }) => topics[0] === topicOf(SWAPPED));
      const receivedUnits = log ? wordsOf(log.data).at(-1)! : words[3]!;
      if (asset && received) return { kind: 'swap', chain, from, to, asset, units: words[2]!, received, receivedUnits };
    }
    return { kind: 'call', chain, from, to, changes: [] };
  }

  /** What a contract is, if it is one of ours. */
  whatAt = (chain: EvmBlockchain, address: string): Token | Collection | undefined =>
    this.places.get(`${chain} ${address}`);

  /** The address 0 stands for the chain's own coin. */
  private tokenAt(chain: EvmBlockchain, address: string): Token | undefined {
    if (BigInt(address) === 0n) return coinOf(chain);
    const found = this.places.get(`${chain} ${address}`);
    return found && 'symbol' in found ? found : undefined;
  }

  /** All that came to these addresses or went from them, the latest first; what waits for a block stands before it. */
  async movements(addresses: string[]): Promise<Movement[]> {
    const pools = await Promise.all(
      this.all.map(async ([name, chain]) => {
        type Pool = { pending: Record<string, Record<string, Transaction>> };
        const { pending } = await chain.rpc<Pool>('txpool_content');
        const waiting = Object.values(pending).flatMap((own) => Object.values(own));
        return waiting.flatMap((transaction) => {
          const time = this.seen.get(transaction.hash) ?? this.clock.now();
          this.seen.set(transaction.hash, time);
          const deed = this.read(name, transaction);
          const about = { id: transaction.hash, time, state: 'waits' as const, fee: feeOf(transaction) };
          return deed ? { ...deed, ...about } : [];
        });
      }),
    );
    const isOwn = ({ from, to }: Movement) => addresses.includes(from) || addresses.includes(to);
    return [...pools.flat(), ...this.waiting, ...this.done.toReversed()].filter(isOwn);
  }

  /** What is in a block already. */
  find = (id: string): Movement | undefined => this.done.find((movement) => movement.id === id);

  /** How many of each NFT the addresses have. */
  nftsOf(addresses: string[]): Map<Nft, bigint> {
    const held = new Map<Nft, bigint>();
    for (const movement of this.done) {
      if (movement.kind !== 'transfer' || !isNft(movement.asset) || movement.state !== 'done') continue;
      const { asset } = movement;
      const change = addresses.reduce((sum, owner) => sum + changeOf(movement, owner, asset), 0n);
      held.set(asset, (held.get(asset) ?? 0n) + change);
    }
    return new Map([...held].filter(([, units]) => units > 0n));
  }

  /** Absent for a chain's own coin. */
  contractOf(what: Token | Collection): string | undefined {
    if ('isNative' in what && what.isNative) return undefined;
    if (what.chain !== 'solana') return this.contracts.get(what);
    return toBase58(createHash('sha256').update(`contract ${what.id}`).digest());
  }

  private heldOnSolana(owner: string, asset: Token | Nft): bigint {
    const own = this.done.filter(({ chain, state }) => chain === 'solana' && state === 'done');
    return own.reduce((sum, movement) => sum + changeOf(movement, owner, asset), 0n);
  }

  /** What the owner of an address has to ask of the chain to send something. */
  callFor(asset: Token | Nft, from: string, to: string, units: bigint): Call {
    if (isNft(asset)) {
      const data = callData(NFT_TRANSFER, from, to, BigInt(asset.tokenId), units, '0x');
      return { to: this.contractOf(asset.collection)!, value: 0n, data };
    }
    if (asset.isNative) return { to, value: units, data: '0x' };
    return { to: this.contractOf(asset)!, value: 0n, data: callData(TRANSFER, to, units) };
  }

  /** Signed by its owner. It stands in the next block, or fails there. */
  sendOnSolana(deed: Deed, paid: bigint): string {
    const id = this.newSolanaId(deed.to);
    this.waiting.push({ ...deed, id, time: this.clock.now(), state: 'waits', fee: { paid } });
    return id;
  }

  private newSolanaId = (to: string) =>
    toBase58(
      createHash('sha512')
        .update(`${this.done.length + this.waiting.length} ${to}`)
        .digest(),
    );

  /** Anybody may move nothing out of any address, and so write into its history. */
  async moveNothing(token: Token, from: string, to: string): Promise<void> {
    const chain = this.evm[token.chain as EvmBlockchain];
    await chain.pay({ to: this.contractOf(token), data: callData(TRANSFER_FROM, from, to, 0n) });
  }

  async balance(token: Token, owner: string): Promise<bigint> {
    if (token.chain === 'solana') return this.heldOnSolana(owner, token);
    const chain = this.evm[token.chain];
    if (token.isNative) return chain.balance(owner);
    const [units = 0n] = await chain.read(this.contractOf(token)!, 'balanceOf(address)', owner);
    return units;
  }

  /** The exchange pays to any address. On EVM chains it arrives with the next block. */
  async pay(asset: Token | Nft, to: string, units: bigint): Promise<void> {
    const { chain } = isNft(asset) ? asset.collection : asset;
    if (chain === 'solana') {
      const [id, time] = [this.newSolanaId(to), this.clock.now()];
      this.settle({ kind: 'transfer', id, chain, from: BANK, to, asset, units, time, state: 'done', fee: {} });
      return;
    }
    const what = isNft(asset) ? asset.collection : asset;
    const from = 'isNative' in what && what.isNative ? undefined : await this.maker(what);
    await this.evm[chain].pay(this.callFor(asset, from ?? '', to, units), from);
  }

  close(): void {
    clearInterval(this.timer);
    for (const [, chain] of this.all) chain.close();
  }
}

/** The exchange's own address on Solana. */
const BANK = toBase58(createHash('sha256').update('exchange').digest());
