/*
 * Turns a customer's transactions into the list of deposits, withdrawals and transfers that
 * concern Pro. Each transaction first gets a kind, judged by the wallets it was paid from and
 * received in, and those without a kind are left out. The others become entries: short ones for
 * moves between wallets, longer ones with fee, address or bank for money that comes from or goes
 * elsewhere. Nothing is stored, and the order is that of the history.
 */
import type { Account, Exchange } from '../exchange.ts';
import { tokenOf } from '../retail/addresses.ts';
import { toText } from './amounts.ts';
import type { Transaction } from './history.ts';
import { networks } from './networks.ts';

type Kind =
  | 'DEPOSIT'
  | 'WITHDRAWAL'
  | 'OFFCHAIN_DEPOSIT'
  | 'OFFCHAIN_WITHDRAWAL'
  | 'FIAT_DEPOSIT'
  | 'FIAT_WITHDRAWAL'
  | 'INTERNAL_DEPOSIT'
  | 'INTERNAL_WITHDRAWAL'
  | 'INTERNAL_DEPOSIT_PERPS'
  | 'INTERNAL_WITHDRAWAL_PERPS';

type Correspondents = Record<
  'from_address' | 'to_address' | 'bank_account',
  | { address?: string; memo?: string; username?: string; currency?: string; fullname?: string; bank_id?: string }
  | undefined
>;

/**
 * The cast checks nothing at run time. The empty object lets callers destructure even where a
 * transaction tells of no correspondent.
 */
const correspondentsOf = ({ more }: Transaction) => (more?.correspondent_address ?? {}) as Partial<Correspondents>;

/** What a transaction is for somebody who looks at the Pro wallets; nothing for one that passes them by. */
function kindOf(transaction: Transaction): Kind | undefined {
  const { paid, received, type } = transaction;
  const { from_address, to_address } = correspondentsOf(transaction);
  if (paid && received) {
    // Futures has to be asked about before Pro: a move from "pro" to "futures" would otherwise
    // count as INTERNAL_WITHDRAWAL. From "spot" to "pro" it is INTERNAL_DEPOSIT, and from "spot"
    // to "earn" nothing.
    if (received.wallet === 'futures') return 'INTERNAL_DEPOSIT_PERPS';
    if (paid.wallet === 'futures') return 'INTERNAL_WITHDRAWAL_PERPS';
    if (received.wallet === 'pro') return 'INTERNAL_DEPOSIT';
    return paid.wallet === 'pro' ? 'INTERNAL_WITHDRAWAL' : undefined;
  }
  if (received?.wallet === 'pro') {
    if (type === 'deposit') return 'FIAT_DEPOSIT';
    // A username at the other end means that no chain was involved.
    return from_address?.username ? 'OFFCHAIN_DEPOSIT' : 'DEPOSIT';
  }
  // One-sided movements of other wallets end here, those of futures too.
  if (paid?.wallet !== 'pro') return undefined;
  if (type === 'withdraw') return 'FIAT_WITHDRAWAL';
  return to_address?.username ? 'OFFCHAIN_WITHDRAWAL' : 'WITHDRAWAL';
}

/**
 * A status that isn't listed is shown as FAILED, so a new one that means something else needs a
 * line here.
 */
const states: Record<string, string | undefined> = {
  success: 'SUCCESS',
  inprocess: 'INIT',
  pending: 'INIT',
  under_review: 'UNDER_REVIEW',
  frozen: 'FROZEN',
};
const names = { pro: 'Pro', futures: 'Futures' } as Record<string, string | undefined>;

/** A movement of Pro money as the app reads it. */
function record(exchange: Exchange, transaction: Transaction, type: Kind) {
  const { id, status, time, paid, received, more } = transaction;
  // At least one side exists, or kindOf would have given no kind. Where both do, the paid side
  // sets currency, amount and fee.
  const { currency, units, fee = 0n } = (paid ?? received)!;
  const text = (amount: bigint) => toText(amount, exchange.coin(currency).decimals);
  // The amount is without the fee: 1,000,000 units with a fee of 9,951 show as 990,049.
  const common = {
    type,
    asset: currency,
    amount: text(units - fee),
    status: states[status] ?? 'FAILED',
    created_at: time,
  };
  if (type.startsWith('INTERNAL')) {
    // Wallets other than "pro" and "futures" are all called Retail.
    const [sender, receiver] = [paid, received].map((side) => names[side?.wallet ?? ''] ?? 'Retail');
    return { id, ...common, sender, receiver };
  }
  const { from_address, to_address, bank_account } = correspondentsOf(transaction);
  // Only one side is left at this point, so what was received has a sender and what was paid has a
  // recipient.
  const other = received ? from_address : to_address;
  // Only an address together with its token's currency leads to a network. Transfers by username
  // and bank payments without these get none.
  const chain = other?.address && other.currency ? tokenOf(exchange, other.currency).network.name : undefined;
  const isFiat = type.startsWith('FIAT');
  return {
    [received ? 'deposit_id' : 'withdrawal_id']: id,
    ...common,
    fee: text(fee),
    network: chain && networks[chain].blockchain,
    address: other?.address,
    memo: other?.memo,
    username: other?.username,
    tx_id: other?.address && more?.reference_tx_id ? id : undefined,
    explorer_url: other?.address ? more?.reference_tx_id : undefined,
    metadata: isFiat
      ? {
          bank_name: bank_account?.bank_id ?? more?.transaction_method,
          ...(bank_account && { beneficiary_name: bank_account.fullname }),
        }
      : undefined,
  };
}

/** All that has moved into and out of a customer's Pro wallets, newest first. */
export const fundsOf = (exchange: Exchange, { id }: Account) =>
  exchange.history.of(id).flatMap((transaction) => {
    // flatMap drops the empty array, so a transaction without a kind leaves no gap.
    const kind = kindOf(transaction);
    return kind ? record(exchange, transaction, kind) : [];
  });
