/*
 * Checks what `wantedBy` makes of a dapp's raw parameters: a message, typed data or a transaction
 * to sign, or undefined where they can't be read or belong to another wallet. `ask` fills in the
 * own addresses and Ethereum's chain unless a test names another.
 */
import { toBase58 } from 'modules/web3-wallet/dapps/public';
import type { SessionRequest } from 'packages/platform/walletConnect';
import { wantedBy } from './wantedBy';

const own = { evm: '0xAbCdEf0123456789aBcDeF0123456789ABCDEF01', solana: '4Nd1mY5Z' };
const another = '0x1111111111111111111111111111111111111111';
const hex = (text: string) => `0x${Buffer.from(text).toString('hex')}`;
const offer = (chainId: unknown) => JSON.stringify({ domain: { name: 'Pasar', chainId }, message: { price: '1' } });
const ask = (method: string, params: unknown, chain = 'eip155:1') =>
  wantedBy({ chain, method, params } as SessionRequest, own);

test('a message is what stands beside the own address, whatever it looks like', () => {
  const read = (params: unknown) => ask('personal_sign', params);
  const message = { kind: 'messageEVM', network: '1', method: 'personal_sign' };
  // The address comes in small letters here and is still found, since letter case is ignored.
  expect(read([hex('Halo, Sari'), own.evm.toLowerCase()])).toEqual({ ...message, message: 'Halo, Sari' });
  // Twenty bytes are as long as an address.
  expect(read([hex('twenty letters, yes!'), own.evm])).toEqual({ ...message, message: 'twenty letters, yes!' });
  // The byte ff is no valid UTF-8, so there is no text to show and the digits stay as they came.
  expect(read(['0xff', own.evm])).toEqual({ ...message, message: '0xff' });
  for (const params of [[hex('Halo'), another], [hex('Halo')], [], undefined, 'Halo', [null, own.evm]]) {
    expect(read(params)).toBeUndefined();
  }
});

test('digits within a message are signed as they stand there, and never read a second time', () => {
  // A text that reads as hexadecimal once decoded is kept in its outer digits: `hex('0x')` gives
  // `0x3078`, and that is the message, not `0x`.
  const logIn = hex('bank.example wants you to sign in with your Ethereum account:');
  const read = (message: string) => ask('personal_sign', [message, own.evm]);
  for (const digits of [logIn, `${logIn}0`, '0x']) expect(read(hex(digits))).toMatchObject({ message: hex(digits) });
  // Three digits make no whole bytes, so there is nothing to sign.
  expect(read('0x123')).toBeUndefined();
});

test('typed data is signed for the chain that it was sent on', () => {
  const read = (data: unknown) => ask('eth_signTypedData_v4', [own.evm, data]);
  expect(read(offer(1))).toMatchObject({ message: offer(1), method: 'eth_signTypedData_v4' });
  // Chain ids are compared as numbers, which makes `0x1` the same as 1.
  expect(read(offer('0x1'))).toBeDefined();
  expect(read(JSON.parse(offer(1)))).toMatchObject({ message: offer(1) });
  // Parsing this once gives a text, not a record, so it is turned down along with lists and with
  // chain 10 on network 1.
  const wrapped = JSON.stringify(offer(1));
  for (const data of [
    offer(10),
    'no record',
    undefined,
    wrapped,
    JSON.stringify(wrapped),
    `[${offer(1)}]`,
    [offer(1)],
  ]) {
    expect(read(data)).toBeUndefined();
  }
});

test('transactions go out of the own wallet alone', () => {
  const transaction = { from: own.evm.toLowerCase(), to: another, input: '0x12', gasLimit: '0x5208' };
  // `input` becomes `data` and `gasLimit` becomes `gas`, while `from` takes the wallet's own
  // spelling. The value was not sent and stays undefined.
  const wanted = { from: own.evm, to: another, data: '0x12', value: undefined, gas: '0x5208' };
  expect(ask('eth_sendTransaction', [transaction])).toMatchObject({ transaction: wanted, network: '1' });
  expect(ask('eth_sendTransaction', [{ ...transaction, from: another }])).toBeUndefined();
  expect(ask('eth_sendTransaction', [])).toBeUndefined();
});

test('on Solana, what is no base58 is no message', () => {
  const read = (params: unknown) => ask('solana_signMessage', params, 'solana:5eykt');
  expect(read({ message: toBase58(Buffer.from('Halo')) })).toEqual({ kind: 'messageSolana', message: 'SGFsbw==' });
  for (const params of [{ message: '0OIl' }, { message: '' }, {}, { message: '3yZe', pubkey: 'elsewhere' }]) {
    expect(read(params)).toBeUndefined();
  }
});
