/*
 * Gives the web3 pages one shared stream for their events, typed so that a name can only go with
 * its own `params`. A new event needs an entry in the names and a member in the union.
 */
import { createEventStream } from 'packages/network/events';
import type { W3WNetworkChoice } from './constants';
import type { W3WBlockchain } from './records';

export const K_W3W_EVENT_NAMES = {
  WALLET_CONNECT_SUCCESS_CONNECTION: 'WALLET_CONNECT_SUCCESS_CONNECTION',
  SHOW_TAB_SELECTION: 'SHOW_TAB_SELECTION',
  WEB3_BROWSER_BACK: 'WEB3_BROWSER_BACK',
  WEB3_SCREENER_BLOCKCHAIN_SELECT: 'WEB3_SCREENER_BLOCKCHAIN_SELECT',
  WEB3_RECEIVE_BLOCKCHAIN_SELECT: 'WEB3_RECEIVE_BLOCKCHAIN_SELECT',
} as const;

type Names = typeof K_W3W_EVENT_NAMES;

/**
 * The literal names tell the members apart: once a listener has compared `name`, TypeScript knows
 * which `params` there are. `SHOW_TAB_SELECTION` carries none.
 */
export type W3WEvent =
  | { name: Names['WALLET_CONNECT_SUCCESS_CONNECTION']; params: { site: string } }
  | { name: Names['SHOW_TAB_SELECTION'] }
  | { name: Names['WEB3_BROWSER_BACK']; params: { activeTabId: string } }
  | { name: Names['WEB3_SCREENER_BLOCKCHAIN_SELECT']; params: { blockchain: W3WNetworkChoice } }
  | { name: Names['WEB3_RECEIVE_BLOCKCHAIN_SELECT']; params: { network: W3WBlockchain } };

/** Pages of the web3 area that are neither parent nor child tell each other of a choice. */
export const w3wEventBus = createEventStream<W3WEvent>();
