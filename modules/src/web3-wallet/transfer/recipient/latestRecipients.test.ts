/*
 * Checks latestRecipients against a small history in which the entries to be dropped mostly fail
 * for one reason each.
 */
import type { W3WHistoryItem } from 'modules/web3-wallet/core/public';
import { latestRecipients } from './latestRecipients';

/**
 * The entry goes under 'nfts' or 'tokens' to suit its type, as the function reads just one of
 * them.
 */
const send = (to: string, amount = '1', { type = 'SEND_FT', status = 'COMPLETED', chain_type = 'evm' } = {}) =>
  ({
    transaction: {
      id: to,
      transaction_type: type,
      transaction_status: status,
      created_at: '',
      blockchain: { chain_type },
    },
    [type === 'SEND_NFT' ? 'nfts' : 'tokens']: [{ amount, to }],
  }) as unknown as W3WHistoryItem;

const history = [
  send('friend'),
  send('lookalike', '0'),
  send('friend'),
  send('late', '2', { status: 'PENDING' }),
  send('failed', '2', { status: 'FAILED' }),
  send('called off', '2', { status: 'CANCELLED' }),
  send('on Solana', '2', { chain_type: 'solana' }),
  send('from somebody', '2', { type: 'RECEIVE_FT' }),
  send('collector', '1', { type: 'SEND_NFT' }),
  send('Exchange', '5'),
];

// 'friend' was sent to twice and comes once, a pending send counts, and 'Exchange' is dropped as
// the own address despite its capital. Seven recipients are cut to the first five.
test('only those whom the customer has sent something to are offered', () => {
  const what = { isNFT: false, chainType: 'evm', ownAddress: 'exchange' };
  expect(latestRecipients(history, what)).toEqual(['friend', 'late']);
  expect(latestRecipients(history, { ...what, isNFT: true })).toEqual(['collector']);
  expect(
    latestRecipients(
      'abcdefg'.split('').map((to) => send(to)),
      what,
    ),
  ).toEqual(['a', 'b', 'c', 'd', 'e']);
});
