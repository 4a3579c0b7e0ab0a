/**
 * @jest-environment node
 */
import { addProRecords } from '../allRecords';
import { Exchange } from '../exchange';
import { fundsOf } from './proFunds';

test('the history of Pro money has every kind of movement, and tells nothing of other wallets', () => {
  const exchange = new Exchange();
  const account = exchange.addAccount({ email: 'ani@dovra.test', password: 'secret', balances: { USDT: '1000' } });
  addProRecords(exchange, account);
  const funds = fundsOf(exchange, account);
  // Ten is the number of kinds that kindOf can give, so each must occur at least once. A new kind
  // needs an example among the records and a higher number here.
  expect(new Set(funds.map(({ type }) => type)).size).toBe(10);
  // INIT stands for both "inprocess" and "pending", and FAILED for whatever status the table of
  // states doesn't list.
  expect(new Set(funds.map(({ status }) => status))).toEqual(
    new Set(['SUCCESS', 'INIT', 'UNDER_REVIEW', 'FROZEN', 'FAILED']),
  );
  // The newest comes first, so the last one is the oldest.
  expect(funds.at(-1)).toMatchObject({ type: 'FIAT_DEPOSIT', amount: '500000', metadata: { bank_name: 'BCA' } });
});

test('coins from a chain arrive in the wallet that the customer has chosen', () => {
  const exchange = new Exchange();
  const account = exchange.addAccount({ email: 'ani@dovra.test', password: 'secret', receivesInPro: true });
  exchange.deposits.receive(account, 'USDT', '25');
  expect(fundsOf(exchange, account)[0]).toMatchObject({ type: 'DEPOSIT', status: 'INIT', network: 'Ethereum' });
  // Moves the exchange's own clock, so nothing really waits: the deposit is INIT before these
  // twenty seconds and SUCCESS after them.
  exchange.clock.moveOn(20_000);
  expect(fundsOf(exchange, account)[0]).toMatchObject({ status: 'SUCCESS', amount: '25' });
  // 25 USDT with six decimals are 25,000,000 units. The wallet has to be named, as a balance is
  // that of "spot" otherwise.
  expect(exchange.ledger.balance(account.id, 'USDT', 'pro')).toBe(25_000_000n);
});

test('what leaves Pro has its fees in it, and comes back when its chain refuses it', () => {
  const exchange = new Exchange();
  const account = exchange.addAccount({ email: 'ani@dovra.test', password: 'secret' });
  exchange.setProBalances(account, { IDR: '1000000' });
  const coin = exchange.coin('IDR');
  const address = `0x${'1'.repeat(40)}`;
  const send = exchange.sends.fromPro(account, { coin, network: coin.networks[0]! }, { address }, 1_000_000n, 'send-1');
  // 990,049 and 9,951 add up to the 1,000,000 that was sent: the fee comes out of the amount and
  // not on top of it.
  expect(fundsOf(exchange, account)[0]).toMatchObject({
    withdrawal_id: 'send-1',
    type: 'WITHDRAWAL',
    status: 'INIT',
    amount: '990049',
    fee: '9951',
    address,
  });
  expect(exchange.ledger.balance(account.id, 'IDR', 'pro')).toBe(0n);
  // A refused send gives back the whole 1,000,000, fee included.
  exchange.sends.settle(send, false);
  expect(exchange.ledger.balance(account.id, 'IDR', 'pro')).toBe(1_000_000n);
});
