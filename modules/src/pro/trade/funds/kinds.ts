/*
 * Translates between the exchange's values for deposits and withdrawals and what the screens show.
 * In one direction a chosen kind becomes the list of types to request; in the other an entry
 * becomes a title key, and its status a colour with a text key. It also holds the options of the
 * filter screen. Apart from the lookup of kinds, texts leave here as translation keys, and callers
 * must translate them.
 */
import {
  type FundsHistoryEntry,
  type FundsHistoryType,
  isDepositHistory,
  K_HISTORY_FIAT_TYPES,
  K_HISTORY_FILTER_STATUS_FAILED,
  K_HISTORY_FILTER_STATUS_FROZEN,
  K_HISTORY_FILTER_STATUS_INIT,
  K_HISTORY_FILTER_STATUS_SUCCESS,
  K_HISTORY_FILTER_STATUS_UNDER_REVIEW,
  K_HISTORY_RECEIVE_ALL_CHAIN_TYPES,
  K_HISTORY_SEND_ALL_CHAIN_TYPES,
  K_HISTORY_SEND_RECEIVE_OFF_CHAIN_TYPES,
  K_HISTORY_SEND_RECEIVE_ON_CHAIN_TYPES,
} from 'modules/pro/shared/public';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { K_HISTORY_FILTER_ALL } from '../history/filters';

/**
 * These four ids are stored in a single field, chainType, so a filter holds either a chain kind or
 * a direction, and choosing one replaces the other.
 */
export const K_HISTORY_SEND_RECEIVE_TRANSFER_TX_TYPE_ON_CHAIN = 'ON_CHAIN';
export const K_HISTORY_SEND_RECEIVE_TRANSFER_TX_TYPE_OFF_CHAIN = 'OFF_CHAIN';
export const K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_SEND_ALL_CHAIN = 'SEND';
export const K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_RECEIVE_ALL_CHAIN = 'RECEIVE';

/**
 * The choice of all has no entry here, so getAPIChainTypes falls back to the full list for it, as
 * it does for any unknown kind. That function returns a new array each time, so callers cannot
 * alter these shared lists.
 */
const types: Record<string, readonly FundsHistoryType[] | undefined> = {
  [K_HISTORY_SEND_RECEIVE_TRANSFER_TX_TYPE_ON_CHAIN]: K_HISTORY_SEND_RECEIVE_ON_CHAIN_TYPES,
  [K_HISTORY_SEND_RECEIVE_TRANSFER_TX_TYPE_OFF_CHAIN]: K_HISTORY_SEND_RECEIVE_OFF_CHAIN_TYPES,
  [K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_SEND_ALL_CHAIN]: K_HISTORY_SEND_ALL_CHAIN_TYPES,
  [K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_RECEIVE_ALL_CHAIN]: K_HISTORY_RECEIVE_ALL_CHAIN_TYPES,
};
/**
 * Fiat has a list of its own and must be added here, or fiat entries would be missing when no kind
 * is chosen.
 */
const all = [
  ...K_HISTORY_SEND_RECEIVE_ON_CHAIN_TYPES,
  ...K_HISTORY_SEND_RECEIVE_OFF_CHAIN_TYPES,
  ...K_HISTORY_FIAT_TYPES,
];

/** What a chosen kind is for the exchange. */
export const getAPIChainTypes = (chainType: string): FundsHistoryType[] => [...(types[chainType] ?? all)];

/** What happened to the money, in a text with the name of its asset. */
export function titleOf(entry: FundsHistoryEntry): string {
  // Fiat is recognised by 'FIAT' anywhere in the type and is handled first, because it has its own
  // pair of titles. The direction is worked out once and picks within either pair.
  const isIn = isDepositHistory(entry);
  if (entry.type.includes('FIAT'))
    return isIn ? 'pro.\u200bhistory.\u200bdeposit.entry.\u200blabel' : 'pro.\u200bhistory.withdraw.entry.\u200blabel';
  return isIn
    ? 'pro.\u200bhistory.\u200bsend_\u200breceive.\u200breceive_\u200bentry.\u200blabel'
    : 'pro.history.send_receive.send_entry.label';
}

/**
 * Frozen shares its colour with failed, and under review with in progress, so the text is what
 * tells them apart. The undefined in the type makes callers handle a status that has no entry.
 */
const looks: Record<string, { color: ColorToken; text: string } | undefined> = {
  [K_HISTORY_FILTER_STATUS_FAILED]: { color: 'dangerPrimary', text: 'pro.history.send_receive.failed.status' },
  [K_HISTORY_FILTER_STATUS_FROZEN]: { color: 'dangerPrimary', text: 'history.send.detained' },
  [K_HISTORY_FILTER_STATUS_UNDER_REVIEW]: { color: 'warningPrimary', text: 'transaction.send.reviewed' },
  [K_HISTORY_FILTER_STATUS_INIT]: { color: 'warningPrimary', text: 'pro.history.send_receive.in_progress.status' },
  [K_HISTORY_FILTER_STATUS_SUCCESS]: { color: 'successPrimary', text: 'pro.history.send_receive.completed.status' },
};

/** How a movement stands: a colour, and the key of a text. One that nobody here knows has a dash. */
export const getSendReceiveDataByStatus = (status: string): { color: ColorToken; text?: string } =>
  looks[status] ?? { color: 'inkTertiary' };

/**
 * Apart from all, the ids are the status values that go into the request as they are, and each has
 * an entry in looks. All is never sent: the list leaves the status out of its request instead.
 */
export const statuses = [
  { id: K_HISTORY_FILTER_ALL, title: ' pro.history.send_receive.filter.all.pill' },
  { id: K_HISTORY_FILTER_STATUS_SUCCESS, title: ' pro.history.send_receive.filter.completed.pill' },
  { id: K_HISTORY_FILTER_STATUS_INIT, title: ' pro.history.send_receive.filter.in_progress.pill' },
  { id: K_HISTORY_FILTER_STATUS_FAILED, title: ' pro.history.send_receive.filter.failed.pill' },
  { id: K_HISTORY_FILTER_STATUS_FROZEN, title: 'history.send.detained' },
  { id: K_HISTORY_FILTER_STATUS_UNDER_REVIEW, title: 'transaction.send.reviewed' },
];

/**
 * When a direction was chosen by a pill above the list, the stored value matches none of these
 * ids.
 */
export const ways = [
  { id: K_HISTORY_FILTER_ALL, title: ' pro.history.send_receive.filter.all.pill' },
  {
    id: K_HISTORY_SEND_RECEIVE_TRANSFER_TX_TYPE_ON_CHAIN,
    title: ' pro.history.send_receive.filter_type.onchain.pill',
  },
  {
    id: K_HISTORY_SEND_RECEIVE_TRANSFER_TX_TYPE_OFF_CHAIN,
    title: 'pro.history.send_receive.filter_type.username.pill',
  },
];
