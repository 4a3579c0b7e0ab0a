import { createHash } from 'node:crypto';
import { callData, encodeValues, type Value } from '../chains/abi.ts';
import contracts from '../chains/contracts.json' with { type: 'json' };
import { EvmChain } from '../chains/evmChain.ts';
import type { Clock } from '../clock.ts';
import { toBase58 } from './base58.ts';
import { blockchains, type EvmBlockchain, type Token, tokens } from './tokens.ts';

const BLOCK_MS = 3000;
/** Of each token there is this much, all of it the exchange's at first. */
const SUPPLY = 1_000_000_000n;

/** The chains of the web3 wallet as one world. They start with the first who asks for something on them. */
export class Chains {
  readonly evm: Record<EvmBlockchain, EvmChain>;
  /** Solana is a ledger: owner and token, and how many of the smallest units. */
  readonly solana = new Map<string, bigint>();
  private readonly clock: Clock;
  private readonly contracts = new Map<number, string>();
  private beginning: Promise<void> | undefined;
  private timer: NodeJS.Timeout | undefined;
  /** As long as this is set, no block comes by itself. */
  areBlocksHeld = false;

  constructor(clock: Clock) {
    this.clock = clock;
    const chain = ({ chainId, options }: (typeof blockchains)[EvmBlockchain]) => new EvmChain(chainId, [...options]);
    this.evm = { ethereum: chain(blockchains.ethereum), optimism: chain(blockchains.optimism) };
  }

  begin(): Promise<void> {
    this.beginning ??= Promise.all((Object.keys(this.evm) as EvmBlockchain[]).map((name) => this.deploy(name))).then(
      () => {
        this.timer = setInterval(() => void (this.areBlocksHeld || this.mine()), BLOCK_MS).unref();
      },
    );
    return this.beginning;
  }

  private async deploy(name: EvmBlockchain): Promise<void> {
    const chain = this.evm[name];
    await chain.open(this.clock.now());
    const own = tokens.filter((token) => token.chain === name && !token.isNative);
    const types = ['string', 'string', 'uint8', 'uint256'];
    const made: string[] = [];
    for (const { name, symbol, decimals } of own) {
      const values: Value[] = [name, symbol, decimals, SUPPLY * 10n ** BigInt(decimals)];
      made.push(await chain.pay({ data: contracts.Token + encodeValues(types, values) }));
    }
    await chain.mine(this.clock.now());
    for (const [place, hash] of made.entries()) {
      const receipt = await chain.rpc<{ contractAddress: string }>('eth_getTransactionReceipt', hash);
      this.contracts.set(own[place]!.id, receipt.contractAddress);
    }
  }

  /** One more block on each chain, at the exchange's time. */
  async mine(): Promise<void> {
    await Promise.all(Object.values(this.evm).map((chain) => chain.mine(this.clock.now())));
  }

  /** Absent for a chain's own coin. */
  contractOf({ id, chain, isNative }: Token): string | undefined {
    if (isNative) return undefined;
    if (chain !== 'solana') return this.contracts.get(id);
    return toBase58(createHash('sha256').update(`token ${id}`).digest());
  }

  async balance(token: Token, owner: string): Promise<bigint> {
    if (token.chain === 'solana') return this.solana.get(`${owner} ${token.id}`) ?? 0n;
    const chain = this.evm[token.chain];
    if (token.isNative) return chain.balance(owner);
    const [units = 0n] = await chain.read(this.contractOf(token)!, 'balanceOf(address)', owner);
    return units;
  }

  /** The exchange pays to any address. On EVM chains it arrives with the next block. */
  async pay(token: Token, to: string, units: bigint): Promise<void> {
    if (token.chain === 'solana') {
      this.solana.set(`${to} ${token.id}`, (this.solana.get(`${to} ${token.id}`) ?? 0n) + units);
    } else if (token.isNative) {
      await this.evm[token.chain].pay({ to, value: units });
    } else {
      const data = callData('transfer(address,uint256)', to, units);
      await this.evm[token.chain].pay({ to: this.contractOf(token), data });
    }
  }

  close(): void {
    clearInterval(this.timer);
    for (const chain of Object.values(this.evm)) chain.close();
  }
}
