import { fetchConfigBuilder } from 'modules/pro/core/public';
import { amount, type Formed, maybe, number, oneOf, or, type Reader, text } from 'packages/network/form';

// Money that has moved into or out of the Pro wallets, as the exchange names its fields.

const deposits = ['DEPOSIT', 'OFFCHAIN_DEPOSIT', 'FIAT_DEPOSIT'] as const;
const withdrawals = ['WITHDRAWAL', 'OFFCHAIN_WITHDRAWAL', 'FIAT_WITHDRAWAL'] as const;

export const K_HISTORY_SEND_RECEIVE_ON_CHAIN_TYPES = ['DEPOSIT', 'WITHDRAWAL'] as const;
export const K_HISTORY_SEND_RECEIVE_OFF_CHAIN_TYPES = ['OFFCHAIN_DEPOSIT', 'OFFCHAIN_WITHDRAWAL'] as const;
export const K_HISTORY_FIAT_TYPES = ['FIAT_DEPOSIT', 'FIAT_WITHDRAWAL'] as const;
export const K_HISTORY_SEND_ALL_CHAIN_TYPES = withdrawals;
export const K_HISTORY_RECEIVE_ALL_CHAIN_TYPES = deposits;

/** How a movement stands. */
export const K_HISTORY_FILTER_STATUS_SUCCESS = 'SUCCESS';
export const K_HISTORY_FILTER_STATUS_INIT = 'INIT';
export const K_HISTORY_FILTER_STATUS_UNDER_REVIEW = 'UNDER_REVIEW';
export const K_HISTORY_FILTER_STATUS_FROZEN = 'FROZEN';
export const K_HISTORY_FILTER_STATUS_FAILED = 'FAILED';

/** In milliseconds; the exchange also writes it as a date. */
const moment: Reader<number> = (value) => number(value) ?? (Date.parse(text(value) ?? '') || undefined);

const movement = { asset: text, amount, status: text, created_at: moment };

/** A deposit or a withdrawal; it has the id of its kind. */
export const fundsEntry = {
  ...movement,
  type: oneOf(...deposits, ...withdrawals),
  deposit_id: maybe(text),
  withdrawal_id: maybe(text),
  fee: maybe(amount),
  network: maybe(text),
  address: maybe(text),
  memo: maybe(text),
  username: maybe(text),
  /** On its chain, with the page that shows it. */
  tx_id: maybe(text),
  explorer_url: maybe(text),
  metadata: maybe({ bank_name: maybe(text), beneficiary_name: maybe(text) }),
};
export type FundsHistoryEntry = Formed<typeof fundsEntry>;

/** Money that moved between the customer's own wallets, which go by the exchange's names. */
const transfer = { ...movement, id: text, sender: text, receiver: text };
export type TransferHistoryEntry = Formed<typeof transfer> & { type: TransferType };

const transferLists = {
  internal_deposits: 'INTERNAL_DEPOSIT',
  internal_withdrawals: 'INTERNAL_WITHDRAWAL',
  internal_deposit_perps: 'INTERNAL_DEPOSIT_PERPS',
  internal_withdrawal_perps: 'INTERNAL_WITHDRAWAL_PERPS',
} as const;
export type TransferType = (typeof transferLists)[keyof typeof transferLists];
export type FundsHistoryType = FundsHistoryEntry['type'] | TransferType;
export const transferTypes = Object.values(transferLists);

/** The answer with a history. The exchange leaves out lists in which there is nothing. */
const fundingHistory = {
  deposits: maybe([fundsEntry]),
  withdrawals: maybe([fundsEntry]),
  internal_deposits: maybe([transfer]),
  internal_withdrawals: maybe([transfer]),
  internal_deposit_perps: maybe([transfer]),
  internal_withdrawal_perps: maybe([transfer]),
};
type FundingHistory = Formed<typeof fundingHistory>;

const undated = { ...fundsEntry, created_at: or(moment, 0) };
/** For whoever knows a movement by its id: it has happened, whether or not its date can be read. */
export const undatedHistory = { ...fundingHistory, deposits: maybe([undated]), withdrawals: maybe([undated]) };

const newestFirst = (one: { created_at: number }, other: { created_at: number }) => other.created_at - one.created_at;

export const fundsIn = ({ deposits: received, withdrawals: sent }: FundingHistory): FundsHistoryEntry[] =>
  [...received, ...sent].sort(newestFirst);

/** A transfer stands in the list of each wallet that it touches, and counts once. */
export function transfersIn(history: FundingHistory): TransferHistoryEntry[] {
  const lists = Object.keys(transferLists) as (keyof typeof transferLists)[];
  const all = lists.flatMap((list) => history[list].map((each) => ({ ...each, type: transferLists[list] })));
  return [...new Map(all.reverse().map((each) => [each.id, each])).values()].sort(newestFirst);
}

/** All the lists in which a transfer stands: they tell which wallets it touches. */
export const listsWith = (history: FundingHistory, id: string): TransferType[] =>
  (Object.keys(transferLists) as (keyof typeof transferLists)[])
    .filter((list) => history[list].some((each) => each.id === id))
    .map((list) => transferLists[list]);

export const isDepositHistory = ({ deposit_id }: { deposit_id?: string }) => Boolean(deposit_id);
export const isWithdrawalHistory = ({ withdrawal_id }: { withdrawal_id?: string }) => Boolean(withdrawal_id);

export type FundsWanted = { from: number; to: number; type: FundsHistoryType[]; status?: string };

/** Money that has moved into and out of the Pro wallets, newest first, as much of it as one answer holds. */
export const getFundingHistory = (params: FundsWanted) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/get-funding-history',
    params: { ...params, page_size: 100 },
    answer: fundingHistory,
    showSnackbarOnError: true,
  });
