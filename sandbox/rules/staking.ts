import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText, toUnits } from './amounts.ts';
import { stakingLevels, stakingRates } from './earnTerms.ts';
import type { Transaction } from './history.ts';

const DAY = 86_400_000;
const STAKED = 'DVQ';

export type UnstakeDuration = { duration_in_days: number; fee_percentage: number };
/** How long it takes until staked tokens are back, and what that costs in per cent. */
export const unstakeDurations: UnstakeDuration[] = [
  { duration_in_days: 14, fee_percentage: 1 },
  { duration_in_days: 0, fee_percentage: 5 },
];

const refuse = (en: string, id: string) => new Refusal(400, 'err_staking', { en, id });

/** The exchange's own token brings interest each day for as long as it is staked, and takes its time to come back. */
export class Staking {
  private readonly exchange: Exchange;
  /** Who gets interest each day. */
  private readonly running = new Set<string>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  read(code: string, amount: unknown): bigint {
    if (code !== STAKED) throw refuse(`${code} can't be staked.`, `${code} tidak bisa di-staking.`);
    const units = toUnits(amount, this.exchange.coin(code).decimals);
    if (units > 0n) return units;
    throw refuse('Type an amount above 0.', 'Isi jumlah lebih dari 0.');
  }

  stake(account: Account, code: string, amount: unknown): Transaction {
    const units = this.read(code, amount);
    const transaction = this.exchange.history.add({
      account: account.id,
      type: 'stake',
      paid: { currency: code, units },
      received: { currency: code, units, wallet: 'staking' },
    });
    if (!this.running.has(account.id)) this.payDaily(account);
    return transaction;
  }

  private payDaily(account: Account): void {
    const { clock, ledger } = this.exchange;
    this.running.add(account.id);
    clock.at((Math.floor(clock.now() / DAY) + 1) * DAY, () => {
      const staked = ledger.balance(account.id, STAKED, 'staking');
      if (staked > 0n) {
        this.payInterest(account, staked);
        this.payDaily(account);
      } else this.running.delete(account.id);
    });
  }

  private payInterest(account: Account, staked: bigint): void {
    const tier = this.exchange.earn.levelOf(account);
    const percentage = stakingRates[tier]!;
    const units = (staked * BigInt(percentage)) / (100n * 365n);
    if (units === 0n) return;
    this.exchange.history.add({
      account: account.id,
      type: 'staking_interest',
      received: { currency: STAKED, units },
      more: { reference_tx_id: crypto.randomUUID(), tier, percentage },
    });
  }

  /** What an unstake costs and brings. */
  costOf(code: string, units: bigint, days: unknown) {
    const duration = unstakeDurations.find(({ duration_in_days }) => String(duration_in_days) === String(days));
    if (!duration) throw refuse('Choose how long it may take.', 'Pilih masa tunggunya.');
    const fee = (units * BigInt(duration.fee_percentage)) / 100n;
    const { decimals } = this.exchange.coin(code);
    return {
      fee,
      ...duration,
      texts: { fee_amount: toText(fee, decimals), final_amount: toText(units - fee, decimals) },
    };
  }

  /** From now on the tokens bring nothing any more; until they are back, it can be called off. */
  unstake(
    account: Account,
    { code = STAKED, amount, days, time }: { code?: string; amount: unknown; days: unknown; time?: number },
  ): Transaction {
    const { clock, history } = this.exchange;
    const units = this.read(code, amount);
    const { fee, duration_in_days, fee_percentage } = this.costOf(code, units, days);
    const final = units - fee;
    const end = (time ?? clock.now()) + duration_in_days * DAY;
    const unstake = history.begin({
      account: account.id,
      type: 'unstake',
      status: 'pending',
      time,
      // The history tells what arrives.
      paid: { currency: code, units, fee, wallet: 'staking', more: { total_amount: String(final) } },
      received: { currency: code, units: final },
      more: { end: new Date(end).toISOString(), fee_percentage },
    });
    clock.at(end, () => unstake.status === 'pending' && history.complete(unstake));
    return unstake;
  }

  /** What a customer has staked and unstaked, newest first. */
  movesOf = (account: Account): Transaction[] =>
    this.exchange.history.of(account.id).filter(({ type }) => type === 'stake' || type === 'unstake');

  benefitsOf = (account: Account, time?: number) => this.levels()[this.exchange.earn.levelOf(account, time)]!.benefits;

  /** Staked tokens from which a level applies, with what it brings. */
  levels = () =>
    stakingLevels.map((minimum_stake_amount, level) => ({
      level,
      minimum_stake_amount: String(minimum_stake_amount),
      benefits: {
        apy: stakingRates[level]!,
        count_send_blockchain_free: level,
        count_withdrawal_free: level,
        max_earn_percentage: 15 + level,
        referral_commission_bonus_percentage: level * 5,
      },
    }));
}
