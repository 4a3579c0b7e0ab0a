import { type ChildProcess, spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { freePort } from '../freePort.ts';
import { callData, type Value, wordsOf } from './abi.ts';

/** A process of its own, which starts as this one's child: two are ready within half a second. */
const program = createRequire(import.meta.url).resolve('@foundry-rs/anvil/bin.mjs');

const quantity = (value: bigint | number) => `0x${value.toString(16)}`;

export type Block = { number: bigint; time: number };

/** A real chain, on this machine alone. It makes a block when it is told to, and gives it the time that it is told. */
export class EvmChain {
  readonly id: number;
  private readonly options: string[];
  private child: ChildProcess | undefined;
  private address: Promise<string> | undefined;
  private latest = 0;

  constructor(id: number, options: string[] = []) {
    this.id = id;
    this.options = options;
  }

  private async start(time: number): Promise<string> {
    const port = await freePort(8545 + (this.id % 1000));
    const options = ['--port', port, '--chain-id', this.id, '--timestamp', Math.floor(time / 1000), '--no-mining'];
    // Who kills the exchange ends its input, and with that the chain.
    const script = '"$0" "$@" >/dev/null & child=$!; cat >/dev/null; kill $child';
    this.child = spawn('sh', ['-c', script, process.execPath, program, ...options.map(String), ...this.options], {
      stdio: ['pipe', 'ignore', 'ignore'],
    });
    const address = `http://127.0.0.1:${port}`;
    for (let tries = 0; tries < 200; tries += 1) {
      const answer = await ask(address, 'eth_chainId', []).catch(() => undefined);
      if (answer === quantity(this.id)) return address;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    throw new Error(`No chain ${this.id} has started.`);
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
  banker = async (place = 0): Promise<string> => (await this.rpc<string[]>('eth_accounts'))[place]!;

  /** Sent by an account of the exchange; it stands in the next block. */
  async pay(payment: { to?: string; value?: bigint; data?: string }, from?: string): Promise<string> {
    const { to, value = 0n, data } = payment;
    // Every chain takes a plain price.
    const [sender, gasPrice] = await Promise.all([from ?? this.banker(), this.rpc('eth_gasPrice')]);
    return this.rpc('eth_sendTransaction', { from: sender, to, data, value: quantity(value), gasPrice });
  }

  /** Takes what waits into a block; time never goes back on a chain. */
  async mine(time: number): Promise<void> {
    this.latest = Math.max(this.latest + 1, Math.floor(time / 1000));
    await this.rpc('evm_mine', this.latest);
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
