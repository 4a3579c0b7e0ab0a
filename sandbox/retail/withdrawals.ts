/*
 * Registers the routes by which a customer asks for fees, limits and free withdrawals, and then
 * sends rupiah to a bank account. A request that names such an account is checked against figures
 * computed afresh, then for the proof it needs; after that it is begun in the exchange's history
 * and its settlement is set on the clock. The day's sum and the free quota left are not stored
 * here: both are counted from that history whenever they are needed. Going over the daily limit
 * refuses nothing here, it only delays a payout at weekends.
 */
import type { FastifyInstance } from 'fastify';
import { payload, Refusal, signedIn, v2, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from '../rules/amounts.ts';
import { missingProof } from '../rules/codes.ts';
import type { Transaction } from '../rules/history.ts';

const FEE = 6500;
const DAILY_LIMIT = 100_000_000;
const JAKARTA_MS = 7 * 3_600_000;
const DAY_MS = 86_400_000;
const BANK_MS = 30_000;
/**
 * Days turn at midnight in Jakarta, which is 17:00 UTC: 61,200,000 ms after the epoch plus seven
 * hours makes 86,400,000, so day 1 has begun.
 */
const dayOf = (time: number) => Math.floor((time + JAKARTA_MS) / DAY_MS);

/** When a bank pays out: soon, unless the day's limit is used up on a weekend. The rest then follows on Monday. */
export function payoutTime(now: number, withdrawnToday: number): number {
  const weekday = new Date(now + JAKARTA_MS).getUTCDay();
  const isWeekend = weekday % 6 === 0;
  if (!isWeekend || withdrawnToday <= DAILY_LIMIT) return now + BANK_MS;
  // Monday 00:00 in Jakarta: Saturday (6) lies two days before it, Sunday (0) one. Taking the
  // seven hours off again turns local midnight into the real moment, Sunday 17:00 UTC.
  return (dayOf(now) + (weekday ? 2 : 1)) * DAY_MS - JAKARTA_MS;
}

export const unknownToBank = { en: 'The bank does not know this account.', id: 'Rekening ini tidak dikenal bank.' };

/** The bank has paid a withdrawal out, or refused it: then the money comes back. */
export function settleWithdrawal({ history }: Exchange, withdrawal: Transaction, hasArrived = true): void {
  // One that is settled already stays as it is, so the job on the clock does nothing if another
  // caller came first.
  if (withdrawal.status !== 'inprocess') return;
  if (hasArrived) history.complete(withdrawal);
  else history.cancel(withdrawal, 'failed', unknownToBank);
}

type Withdrawal = {
  bank_account_id?: string;
  withdraw_amount: string;
  fee_amount: string;
  total_amount: string;
  is_use_staking_benefit_quota: boolean;
};

/** Rupiah on their way to a bank or an e-wallet. The fee comes out of what is withdrawn. */
export function withdrawals(server: FastifyInstance, exchange: Exchange) {
  const { clock, history } = exchange;
  // Failed withdrawals drop out, so they use up neither the day's sum nor the free quota.
  const today = ({ id }: Account) =>
    history.of(id).filter(({ type, status, time, paid }) => {
      return paid?.wallet !== 'pro' && type === 'withdraw' && status !== 'failed' && dayOf(time) === dayOf(clock.now());
    });
  const withdrawnBy = (account: Account) => today(account).reduce((sum, { paid }) => sum + Number(paid!.units), 0);
  const freeOf = (account: Account) =>
    account.freeWithdrawals ?? exchange.staking.benefitsOf(account).count_withdrawal_free;
  // The quota may have shrunk since it was used: 3 used of 2 gives 0, not -1.
  const freeLeft = (account: Account) =>
    Math.max(freeOf(account) - today(account).filter(({ more }) => more?.isFree).length, 0);
  // Of 100000, a withdrawal with a fee brings 93500. A free one brings all 100000, yet fee_amount
  // still names the 6500 that are waived.
  const figuresOf = (total: number, isFree: boolean) => ({
    withdraw_amount: String(isFree ? total : total - FEE),
    fee_amount: String(FEE),
    total_amount: String(total),
  });

  server.post('/v3/fund/fee', async (request) => {
    verified(exchange, request);
    const { amount, is_use_staking_benefit_quota: isFree } = payload(request);
    return v3(figuresOf(Number(amount), isFree === true));
  });
  server.get('/v3/fund/withdraw/config', async (request) => {
    const { account } = signedIn(exchange, request);
    return v3({ daily_withdrawal_limit: DAILY_LIMIT, daily_withdrawn: withdrawnBy(account) });
  });
  server.get('/v2/staking/benefits/free-withdrawal', async (request) => {
    const { account } = signedIn(exchange, request);
    const current_balance = Number(exchange.ledger.balance(account.id, 'DVQ', 'staking')) / 1e8;
    return v2({ current_balance, quota_daily: freeOf(account), quota_left: freeLeft(account) });
  });

  server.post('/v3/fund/withdraw', async (request) => {
    const { account } = signedIn(exchange, request);
    const fields = payload(request) as Withdrawal;
    const units = toUnits(fields.total_amount, exchange.coin('IDR').decimals);
    const paid = { currency: 'IDR', units };
    // Nobody is named where only the road of such requests is tried.
    if (!fields.bank_account_id)
      return v3({ transaction_id: history.add({ account: account.id, type: 'withdraw', paid }).id });

    const payout = account.payouts.find(({ id }) => id === fields.bank_account_id);
    const isFree = fields.is_use_staking_benefit_quota;
    const quoted = figuresOf(Number(units), isFree);
    const isAsQuoted = quoted.withdraw_amount === fields.withdraw_amount && quoted.fee_amount === fields.fee_amount;
    // An unknown bank account has no status and is refused here too, so payout is certain to exist
    // below. The quota is read before this withdrawal is begun, so a last free one can still be
    // used.
    if (payout?.verification_status !== 'approved' || !isAsQuoted || (isFree && !freeLeft(account))) {
      throw new Refusal(400, 'err_withdrawal', {
        en: 'This withdrawal has changed. Check it again.',
        id: 'Penarikan ini sudah berubah. Cek lagi, ya.',
      });
    }
    const wanted = missingProof(exchange, account, payload(request));
    // No withdrawal has been begun yet, so the same request can come again with the proof.
    if (wanted) return v3(wanted);
    const { bank_id, account_number, fullname } = payout;
    const more = { isFree, correspondent_address: { bank_account: { bank_id, fullname, account_number } } };
    const fee = {
      fee: isFree ? 0n : BigInt(FEE),
      more: { fee_amount: String(FEE), fee_label: isFree ? 'staking_benefit' : '' },
    };
    const withdrawal = history.begin({ account: account.id, type: 'withdraw', paid: { ...paid, ...fee }, more });
    clock.at(payoutTime(clock.now(), withdrawnBy(account)), () => settleWithdrawal(exchange, withdrawal));
    return v3({ transaction_id: withdrawal.id });
  });
}
