import { toUnits } from '../amounts.ts';
import { callData, keccak, toAddress } from '../chains/abi.ts';
import contracts from '../chains/contracts.json' with { type: 'json' };
import type { Call } from '../chains/evmChain.ts';
import type { Chains } from './chains.ts';
import { plain } from './facts.ts';
import type { EvmBlockchain, Token } from './tokens.ts';

/** In which pools reckon: so small a part of a rupiah that the cheapest token has a price. */
const PLACES = 18;
const ONE = 10n ** 18n;
/** Whoever spends a hundredth of this moves the price by one per cent. */
const DEPTH = 2_000_000_000n * ONE;
const FEE = 30n;
const NOTHING = toAddress(0n);

/** Where the contracts keep what is set here: at once, and not with the next block. */
const places = { priceOf: 0n, depth: 1n, balanceOf: 3n };
const word = (value: bigint) => value.toString(16).padStart(64, '0');
const placeOf = (key: string, map: bigint) => `0x${keccak(Buffer.from(word(BigInt(key)) + word(map), 'hex'))}`;

/**
 * Tokens are swapped for each other out of the stock of a contract, one on each EVM chain, so that a customer permits it a
 * token once. Solana's ledger reckons as it does.
 */
export class Pools {
  private readonly chains: Chains;
  private readonly priceOf: (token: Token) => number | undefined;
  private readonly contracts = new Map<EvmBlockchain, Promise<string>>();
  private readonly stocked = new Set<Token>();
  /** By symbol: a token's price here as a share of that on the market. */
  private readonly shares = new Map<string, number>();

  constructor(chains: Chains, priceOf: (token: Token) => number | undefined) {
    this.chains = chains;
    this.priceOf = priceOf;
  }

  /** Put there whole, as no block may come for a while. */
  private async make(name: EvmBlockchain): Promise<string> {
    const chain = this.chains.evm[name];
    const address = toAddress(`0x${keccak(Buffer.from(`pool ${name}`)).slice(-40)}`);
    const code = await chain.rpc<string>('eth_call', { data: contracts.Pool }, 'latest');
    await chain.rpc('anvil_setCode', address, code);
    await chain.rpc('anvil_setStorageAt', address, `0x${word(places.depth)}`, `0x${word(DEPTH)}`);
    return address;
  }

  /** Who has to be permitted a token before it can be swapped. */
  contractOn(chain: EvmBlockchain): Promise<string> {
    const known = this.contracts.get(chain) ?? this.make(chain);
    this.contracts.set(chain, known);
    return known;
  }

  /** What 10^18 of a token's smallest units are worth; undefined for what nobody trades. */
  private worthOf(token: Token): bigint | undefined {
    const price = this.priceOf(token);
    if (!price) return undefined;
    return toUnits(plain(price * (this.shares.get(token.symbol) ?? 1), 18), 18 - token.decimals + PLACES);
  }

  private addressOf = (token: Token) => this.chains.contractOf(token) ?? NOTHING;

  /** Brings a pool near the market's price. */
  private async follow(token: Token, name: EvmBlockchain): Promise<void> {
    const [chain, pool] = [this.chains.evm[name], await this.contractOn(name)];
    const address = this.addressOf(token);
    const price = `0x${word(this.worthOf(token) ?? 0n)}`;
    await chain.rpc('anvil_setStorageAt', pool, placeOf(address, places.priceOf), price);
    if (this.stocked.has(token)) return;
    this.stocked.add(token);
    const stock = 10n ** BigInt(token.decimals + 9);
    if (token.isNative) await chain.rpc('anvil_setBalance', pool, `0x${stock.toString(16)}`);
    else await chain.rpc('anvil_setStorageAt', address, placeOf(pool, places.balanceOf), `0x${word(stock)}`);
  }

  /** `{ KOPI: 0.9 }`: cheaper here than on the market from now on, also for swaps that wait for a block. */
  async movePrices(shares: Record<string, number>): Promise<void> {
    for (const [symbol, share] of Object.entries(shares)) this.shares.set(symbol, share);
    const moved = [...this.stocked].filter(({ symbol }) => symbol in shares);
    await Promise.all(moved.map((token) => this.follow(token, token.chain as EvmBlockchain)));
  }

  /** What somebody gets for so many units; undefined where there is no way from one to the other. */
  async quote(spent: Token, received: Token, units: bigint): Promise<bigint | undefined> {
    const [own, other] = [this.worthOf(spent), this.worthOf(received)];
    if (!own || !other || spent === received || spent.chain !== received.chain) return undefined;
    if (spent.chain === 'solana') {
      const value = (units * own) / ONE;
      return (((((value * DEPTH) / (DEPTH + value)) * ONE) / other) * (10_000n - FEE)) / 10_000n;
    }
    const { chain } = spent;
    await this.follow(spent, chain);
    await this.follow(received, chain);
    const question = [
      'quote(address,address,uint256)',
      this.addressOf(spent),
      this.addressOf(received),
      units,
    ] as const;
    const [result] = await this.chains.evm[chain].read(await this.contractOn(chain), ...question);
    return result;
  }

  /** What the owner of the tokens has to ask of the chain; it fails where less than `atLeast` would come of it. */
  async callFor(spent: Token, received: Token, units: bigint, atLeast: bigint): Promise<Call> {
    return {
      to: await this.contractOn(spent.chain as EvmBlockchain),
      value: spent.isNative ? units : 0n,
      data: callData(
        'swap(address,address,uint256,uint256)',
        this.addressOf(spent),
        this.addressOf(received),
        units,
        atLeast,
      ),
    };
  }

  /** How many units of a token its owner has permitted. */
  async allowance(token: Token, owner: string): Promise<bigint> {
    const chain = token.chain as EvmBlockchain;
    const question = ['allowance(address,address)', owner, await this.contractOn(chain)] as const;
    const [units = 0n] = await this.chains.evm[chain].read(this.addressOf(token), ...question);
    return units;
  }

  async permissionFor(token: Token, units: bigint): Promise<Call> {
    const pool = await this.contractOn(token.chain as EvmBlockchain);
    return { to: this.addressOf(token), value: 0n, data: callData('approve(address,uint256)', pool, units) };
  }
}
