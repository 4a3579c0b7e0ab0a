/*
 * Checks `getFeatureStatus` against a table of rules. Each row sets the store to an exchange
 * status, asks about a feature with an optional token and network, and names the expected answer.
 */
import { type ExchangeStatus, featureControlStore, getFeatureStatus } from './featureControl';

/**
 * The levels disagree on purpose: `transfer` is in maintenance although BTC lists it as LIVE, and
 * `onchain_send` is in maintenance for BTC but LIVE over lightning, so the answer shows which
 * level has decided.
 */
const live: ExchangeStatus = {
  status: 'LIVE',
  features: { transfer: 'MAINTENANCE' },
  tokens: { BTC: { trade: 'LIVE', transfer: 'LIVE', onchain_send: 'MAINTENANCE' } },
  networks: { BTC: { onchain_send: { lightning: 'LIVE' } } },
};

test.each<[string, Partial<ExchangeStatus>, Parameters<typeof getFeatureStatus>, string?]>([
  ['nothing is known before the exchange has answered', {}, ['trade'], undefined],
  ['the retail area has no part in it', { status: 'OFF' }, ['retail'], 'LIVE'],
  ['an exchange that is off takes everything with it', { ...live, status: 'OFF' }, ['trade', { token: 'BTC' }], 'OFF'],
  ['a feature that is not named works', live, ['trade'], 'LIVE'],
  ['an empty token is none', live, ['trade', { token: '', network: 'lightning' }], 'LIVE'],
  ['a listed token works', live, ['trade', { token: 'BTC' }], 'LIVE'],
  ['a token that is not listed is not offered', live, ['trade', { token: 'ETH' }], 'OFF'],
  ['a feature in maintenance is so for every token', live, ['transfer', { token: 'BTC' }], 'MAINTENANCE'],
  ['a network has its own say', live, ['onchain_send', { token: 'BTC', network: 'lightning' }], 'LIVE'],
  ['a network that is not listed is not offered', live, ['onchain_send', { token: 'BTC', network: 'bep20' }], 'OFF'],
])('%s', (_rule, status, question, answer) => {
  // Starting from the initial state keeps one row's tokens and networks out of the next.
  featureControlStore.setState({ ...featureControlStore.getInitialState(), ...status });
  expect(getFeatureStatus(...question)).toBe(answer);
});
