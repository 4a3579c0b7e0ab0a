import { createHash } from 'node:crypto';
import { callData, encodeValues, selectorOf, toAddress, type Value, wordsOf } from '../chains/abi.ts';
import contracts from '../chains/contracts.json' with { type: 'json' };
import { EvmChain } from '../chains/evmChain.ts';
import type { Clock } from '../clock.ts';
import { toBase58 } from './base58.ts';
import { type Collection, collections, type Nft, nfts } from './nfts.ts';
import { type Blockchain, blockchains, coinOf, type EvmBlockchain, type Token, tokens } from './tokens.ts';

const BLOCK_MS = 3000;
/** Of each token there is this much, all of it the exchange's at first. */
const SUPPLY = 1_000_000_000n;
/** Of each NFT there are so many, which is enough for all who want one. */
const EDITION = 1_000_000n;

/** Something that went from one address to another, or waits to. */
export type Movement = {
  id: string;
  chain: Blockchain;
  from: string;
  to: string;
  asset: Token | Nft;
  units: bigint;
  time: number;
  state: 'waits' | 'done' | 'failed';
};

export const isNft = (asset: Token | Nft): asset is Nft => 'tokenId' in asset;

type Transaction = { hash: string; from: string; to: string | null; value: string; input: string };
const TRANSFER = 'transfer(address,uint256)';
const NFT_TRANSFER = 'safeTransferFrom(address,address,uint256,uint256,bytes)';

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

  /** One more block on each chain, at the exchange's time. */
  mine(): Promise<void> {
    // Whatever became of the last one.
    this.mining = this.mining
      .catch(() => {})
      .then(async () => {
        await Promise.all(this.all.map(([, chain]) => chain.mine(this.clock.now())));
        await Promise.all(this.all.map(([name]) => this.readBlocks(name)));
      });
    return this.mining;
  }

  private async readBlocks(name: EvmBlockchain): Promise<void> {
    const latest = await this.latestBlock(name);
    for (let number = (this.blocks.get(name) ?? 0) + 1; number <= latest; number += 1) {
      type Block = { timestamp: string; transactions: Transaction[] };
      const block = await this.evm[name].rpc<Block>('eth_getBlockByNumber', `0x${number.toString(16)}`, true);
      for (const transaction of block.transactions) {
        const { status } = await this.evm[name].rpc<{ status: string }>('eth_getTransactionReceipt', transaction.hash);
        const state = status === '0x1' ? 'done' : 'failed';
        const movement = this.read(name, transaction, Number(block.timestamp) * 1000, state);
        if (movement) this.done.push(movement);
      }
      this.blocks.set(name, number);
    }
  }

  /** What a transaction moves; undefined for those that do something else. */
  private read(
    chain: EvmBlockchain,
    { hash: id, from, to, value, input }: Transaction,
    time: number,
    state: Movement['state'],
  ): Movement | undefined {
    if (!to) return undefined;
    const about = { id, chain, from: toAddress(from), time, state };
    if (input === '0x') return { ...about, to: toAddress(to), asset: coinOf(chain), units: BigInt(value) };
    const contract = this.places.get(`${chain} ${toAddress(to)}`);
    const words = wordsOf(`0x${input.slice(10)}`);
    if (!contract) return undefined;
    if ('symbol' in contract) {
      if (!input.startsWith(selectorOf(TRANSFER))) return undefined;
      return { ...about, to: toAddress(words[0]!), asset: contract, units: words[1]! };
    }
    if (!input.startsWith(selectorOf(NFT_TRANSFER))) return undefined;
    const asset = nfts.find(({ collection, tokenId }) => collection === contract && BigInt(tokenId) === words[2])!;
    return { ...about, from: toAddress(words[0]!), to: toAddress(words[1]!), asset, units: words[3]! };
  }

  /** All that came to these addresses or went from them, the latest first; what waits for a block stands before it. */
  async movements(addresses: string[]): Promise<Movement[]> {
    const pools = await Promise.all(
      this.all.map(async ([name, chain]) => {
        type Pool = { pending: Record<string, Record<string, Transaction>> };
        const { pending } = await chain.rpc<Pool>('txpool_content');
        const waiting = Object.values(pending).flatMap((own) => Object.values(own));
        return waiting.flatMap((transaction) => {
          const first = this.seen.get(transaction.hash) ?? this.clock.now();
          this.seen.set(transaction.hash, first);
          return this.read(name, transaction, first, 'waits') ?? [];
        });
      }),
    );
    const isOwn = ({ from, to }: Movement) => addresses.includes(from) || addresses.includes(to);
    return [...pools.flat(), ...this.done.toReversed()].filter(isOwn);
  }

  /** Of each NFT that an address has, how many. */
  nftsOf(addresses: string[]): Map<Nft, bigint> {
    const held = new Map<Nft, bigint>();
    for (const { asset, from, to, units, state } of this.done) {
      if (!isNft(asset) || state !== 'done') continue;
      const change = (addresses.includes(to) ? units : 0n) - (addresses.includes(from) ? units : 0n);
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

  async balance(token: Token, owner: string): Promise<bigint> {
    if (token.chain === 'solana') {
      const own = this.done.filter(({ asset }) => asset === token);
      return own.reduce((sum, { from, to, units }) => sum + (to === owner ? units : from === owner ? -units : 0n), 0n);
    }
    const chain = this.evm[token.chain];
    if (token.isNative) return chain.balance(owner);
    const [units = 0n] = await chain.read(this.contractOf(token)!, 'balanceOf(address)', owner);
    return units;
  }

  /** The exchange pays to any address. On EVM chains it arrives with the next block. */
  async pay(asset: Token | Nft, to: string, units: bigint): Promise<void> {
    const { chain } = isNft(asset) ? asset.collection : asset;
    if (chain === 'solana') {
      const id = toBase58(createHash('sha512').update(`${this.done.length} ${to}`).digest());
      this.done.push({ id, chain, from: BANK, to, asset, units, time: this.clock.now(), state: 'done' });
      return;
    }
    if (isNft(asset)) {
      const from = await this.maker(asset.collection);
      const data = callData(NFT_TRANSFER, from, to, BigInt(asset.tokenId), units, '0x');
      await this.evm[chain].pay({ to: this.contractOf(asset.collection), data }, from);
    } else if (asset.isNative) {
      await this.evm[chain].pay({ to, value: units });
    } else {
      const data = callData(TRANSFER, to, units);
      await this.evm[chain].pay({ to: this.contractOf(asset), data }, await this.maker(asset));
    }
  }

  close(): void {
    clearInterval(this.timer);
    for (const [, chain] of this.all) chain.close();
  }
}

/** The exchange's own address on Solana. */
const BANK = toBase58(createHash('sha256').update('exchange').digest());
