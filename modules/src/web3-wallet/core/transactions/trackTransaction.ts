/*
 * Logs a signed transaction under the event of its kind, then under a general one, and between the
 * two marks a customer's first. Whether it is the first is read from the dates that `useW3WStore`
 * keeps by user id.
 */
import { useAuthBoundStore } from 'packages/auth';
import { app } from 'packages/network/call/app';
import {
  K_TRACKING_DOVRA_WEB3_CONTRACT_CALL,
  K_TRACKING_DOVRA_WEB3_FIRST_TRANSACTION_EXECUTED,
  K_TRACKING_DOVRA_WEB3_MESSAGE_SIGNING,
  K_TRACKING_DOVRA_WEB3_SEND_NFT,
  K_TRACKING_DOVRA_WEB3_SEND_TOKEN,
  K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_CREATED,
  K_TRACKING_DOVRA_WEB3_TRANSACTION_EXECUTED,
} from '../events';
import { useW3WStore } from '../useW3WStore';

const events = {
  'Contract Call': K_TRACKING_DOVRA_WEB3_CONTRACT_CALL,
  'Send NFT': K_TRACKING_DOVRA_WEB3_SEND_NFT,
  'Send Token': K_TRACKING_DOVRA_WEB3_SEND_TOKEN,
  Signing: K_TRACKING_DOVRA_WEB3_MESSAGE_SIGNING,
  Swap: K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_CREATED,
};

/** Tells the analytics of a transaction that has been signed, and of each customer's first one on this device. */
export function trackTransaction(transactionType: keyof typeof events, more: Record<string, unknown> = {}): void {
  const { logEvent } = app().tracking;
  const userId = useAuthBoundStore.getState().auth.user?.user_id;
  // `more` is spread last, so a `transactionType` in it would replace the one given.
  const about = { transactionType, ...more };
  logEvent(events[transactionType], about);
  const { lastTrackingDate, updateLastTrackingDate } = useW3WStore.getState().W3WTracking;
  // Writing the date is what stops a second "first": a customer's first swap logs three events,
  // the next one two. Without a user id this step is left out.
  if (userId && !lastTrackingDate[userId]?.firstTransaction) {
    logEvent(K_TRACKING_DOVRA_WEB3_FIRST_TRANSACTION_EXECUTED, about);
    updateLastTrackingDate(userId, { firstTransaction: new Date().toISOString() });
  }
  logEvent(K_TRACKING_DOVRA_WEB3_TRANSACTION_EXECUTED, about);
}
