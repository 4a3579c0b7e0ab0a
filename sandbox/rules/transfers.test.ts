/**
 * @jest-environment node
 */

import { Exchange } from '../exchange';
import { toText } from './amounts';
import { fundsOf } from './proFunds';
import { type OwnWallet, transfer } from './transfers';

/** Somebody with 100 dollars in each wallet. */
function open() {
  const exchange = new Exchange();
  const account = exchange.addAccount({ email: 'ani@dovra.test', password: 'secret', balances: { USDT: '300' } });
  // Of the 300 USDT, 200 leave spot and 100 of those go on from pro to futures, which leaves 100
  // in each.
  transfer(exchange, account, ['spot', 'pro'], 'USDT', '200');
  transfer(exchange, account, ['pro', 'futures'], 'USDT', '100');
  const inWallet = (wallet: OwnWallet) => Number(toText(exchange.ledger.balance(account.id, 'USDT', wallet), 6));
  return { exchange, account, inWallet };
}

// These are the six ordered pairs of three different wallets. The type follows the futures side
// first: what goes in is a deposit for PERPS, what comes out a withdrawal.
test.each<[OwnWallet, OwnWallet, string, string]>([
  ['spot', 'pro', 'INTERNAL_DEPOSIT', 'Retail to Pro'],
  ['spot', 'futures', 'INTERNAL_DEPOSIT_PERPS', 'Retail to Futures'],
  ['pro', 'spot', 'INTERNAL_WITHDRAWAL', 'Pro to Retail'],
  ['pro', 'futures', 'INTERNAL_DEPOSIT_PERPS', 'Pro to Futures'],
  ['futures', 'spot', 'INTERNAL_WITHDRAWAL_PERPS', 'Futures to Retail'],
  ['futures', 'pro', 'INTERNAL_WITHDRAWAL_PERPS', 'Futures to Pro'],
])('a transfer from %s to %s is booked once, on both sides', (from, to, type, way) => {
  const { exchange, account, inWallet } = open();
  // The transfers in open() are in this list too, so only the growth by one shows that nothing was
  // booked twice.
  const before = fundsOf(exchange, account).length;
  transfer(exchange, account, [from, to], 'USDT', '40.5');
  expect([inWallet(from), inWallet(to)]).toEqual([59.5, 140.5]);
  const [entry, ...others] = fundsOf(exchange, account);
  expect(others).toHaveLength(before);
  expect(entry).toMatchObject({ type, asset: 'USDT', amount: '40.5', status: 'SUCCESS' });
  expect(entry).toMatchObject({ sender: way.split(' to ')[0], receiver: way.split(' to ')[1] });
});

test('nobody takes out what a position needs, or what is closed', () => {
  const { exchange, account, inWallet } = open();
  exchange.futures.place(account, {
    client_order_id: 'a',
    symbol: 'SOLUSDT-PERP',
    side: 'BUY',
    type: 'MARKET',
    size: '1',
  });
  // The open position ties up margin, so less than the full 100 can be withdrawn.
  expect(() => transfer(exchange, account, ['futures', 'pro'], 'USDT', '100')).toThrow('err_user_balance');
  const [{ withdrawable_margin } = { withdrawable_margin: '' }] = exchange.futures.marginsOf(account);
  // Exactly the withdrawable amount passes, as only more than that is refused.
  transfer(exchange, account, ['futures', 'pro'], 'USDT', withdrawable_margin);
  exchange.clock.moveOn(1000);
  expect(exchange.futures.positionsOf(account, { isOpen: true })).toHaveLength(1);

  // Only pro is closed here; spot keeps its default from stateOf, yet one closed side is enough to
  // refuse.
  exchange.transferStates.USDT = { pro: 'MAINTENANCE' };
  expect(() => transfer(exchange, account, ['spot', 'pro'], 'USDT', '1')).toThrow('err_transfer_closed');
  // The refusal comes before anything is booked, so spot still has its first 100.
  expect(inWallet('spot')).toBe(100);
});
