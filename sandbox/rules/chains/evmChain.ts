import { type ChildProcess, spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { callData, type Value, wordsOf } from './abi.ts';

/** A process of its own, which starts as this one's child: two are ready within half a second. */
const program = createRequire(import.meta.url).resolve('@foundry-rs/anvil/bin.mjs');

/** More than any contract here needs. */
const GAS = 5_000_000;

const quantity = (value: bigint | number) => `0x${value.toString(16)}`;

export type Call = { to: string; value: bigint; data: string };
/** A real chain, on this machine alone. It makes a block when it is told to, and gives it the time that it is told. */
export class EvmChain {
  readonly id: number;
  private readonly options: string[];
  private child: ChildProcess | undefined;
  private address: Promise<string> | undefined;
  private accounts: Promise<string[]> | undefined;
  /** How much each account of the exchange has sent. */
  private readonly sent = new Map<string, number>();
  private latest = 0;
  /** For a unit of gas in each block to come, where the chain has such a fee. By itself it would fall from block to block. */
  private baseFee: bigint | undefined;

  constructor(id: number, options: string[] = []) {
    this.id = id;
    this.options = options;
  }

  private start(time: number): Promise<string> {
    // At a port of its own choice: two exchanges that start at the same moment must not share a chain.
    const options = ['--port', 0, '--chain-id', this.id, '--timestamp', Math.floor(time / 1000)].map(String);
    const always = ['--no-mining', '--disable-block-gas-limit'];
    // Who kills the exchange ends its input, and with that the chain.
    const script = '"$0" "$@" & child=$!; cat >/dev/null; kill $child';
    const child = spawn('sh', ['-c', script, process.execPath, program, ...options, ...always, ...this.options], {
      stdio: ['pipe', 'pipe', 'ignore'],
    });
    this.child = child;
    return new Promise((resolve, reject) => {
      let said = '';
      let isOpen = false;
      child.stdout.on('data', (part) => {
        // It goes on talking, and would stand still if nobody listened.
        if (isOpen) return;
        said += part;
        const [, port] = /Listening on \S+:(\d+)/.exec(said) ?? [];
        if (!port) return;
        isOpen = true;
        resolve(`http://127.0.0.1:${port}`);
      });
      child.once('exit', () => reject(new Error(`No chain ${this.id} has started.`)));
    });
  }

  /** Starts with the first who needs it. */
  open(time: number): Promise<string> {
    this.address ??= this.start(time);
    return this.address;
  }

  async rpc<Answer>(method: string, ...params: unknown[]): Promise<Answer> {
    return (await ask(await this.open(Date.now()), method, params)) as Answer;
  }

  /** What a contract answers, in words. */
  async read(contract: string, signature: string, ...values: Value[]): Promise<bigint[]> {
    const call = { to: contract, data: callData(signature, ...values) };
    return wordsOf(await this.rpc<string>('eth_call', call, 'latest'));
  }

  balance = async (owner: string): Promise<bigint> => BigInt(await this.rpc<string>('eth_getBalance', owner, 'latest'));

  /** One of the ten accounts that the chain signs for by itself, each with 10,000 coins. */
  async banker(place = 0): Promise<string> {
    this.accounts ??= this.rpc<string[]>('eth_accounts');
    return (await this.accounts)[place]!;
  }

  /** Sent by an account of the exchange; it stands in the next block. Those of one account go out in the order of the calls. */
  async pay({ to, value = 0n, data }: { to?: string; value?: bigint; data?: string }, from?: string): Promise<string> {
    const sender = from ?? (await this.banker());
    // Counted here: of many at once the chain would give several the same number.
    const nonce = this.sent.get(sender) ?? 0;
    this.sent.set(sender, nonce + 1);
    // Every chain takes a plain price; this one is still enough when the fee has gone up.
    const gasPrice = this.baseFee ? quantity(this.baseFee * 2n) : await this.rpc('eth_gasPrice');
    const numbers = { nonce: quantity(nonce), gas: quantity(GAS), value: quantity(value), gasPrice };
    return this.rpc('eth_sendTransaction', { from: sender, to, data, ...numbers });
  }

  async setBaseFee(fee: bigint): Promise<void> {
    this.baseFee = fee;
    await this.rpc('anvil_setNextBlockBaseFeePerGas', quantity(fee));
  }

  /** What a unit of gas costs at least; undefined where the chain has one plain price. */
  get leastFee(): bigint | undefined {
    return this.baseFee;
  }

  plainPrice = async (): Promise<bigint> => BigInt(await this.rpc<string>('eth_gasPrice'));

  /** How much gas a call takes, by running it. */
  async gasFor(from: string, { to, value, data }: Call): Promise<bigint> {
    return BigInt(await this.rpc<string>('eth_estimateGas', { from, to, value: quantity(value), data }));
  }

  /** The number that the next transaction of an address has to have, behind those that wait. */
  nextNonce = async (owner: string): Promise<number> =>
    Number(await this.rpc<string>('eth_getTransactionCount', owner, 'pending'));

  /** As if its owner had signed it, somewhere else than at the exchange. */
  async callAs(owner: string, { to, value, data }: Call): Promise<string> {
    await this.rpc('anvil_impersonateAccount', owner);
    return this.rpc('eth_sendTransaction', { from: owner, to, value: quantity(value), data });
  }

  /** Takes what waits into a block; time never goes back on a chain. */
  async mine(time: number): Promise<void> {
    this.latest = Math.max(this.latest + 1, Math.floor(time / 1000));
    await this.rpc('evm_mine', this.latest);
    if (this.baseFee) await this.setBaseFee(this.baseFee);
  }

  close(): void {
    this.child?.stdin?.end();
  }
}

async function ask(address: string, method: string, params: unknown[]): Promise<unknown> {
  const response = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ jsonrpc: '2.0', id: 1, method, params }),
  });
  const { result, error } = (await response.json()) as { result?: unknown; error?: { message: string } };
  if (error) throw new Error(error.message);
  return result;
}
