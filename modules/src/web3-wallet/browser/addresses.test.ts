/*
 * Pins down how typed or linked text is read as a web address: what may load, how a page is named
 * and remembered, how its address is shortened, and when it carries a pairing request. The tables
 * hold the borderline cases, so a changed pattern in the address helpers shows up here first.
 */
import { appendPrefixHttps, getUrlHost, isUrlValid, pageKey, pairingIn, shownAddress } from './addresses';

const TOPIC = '7f6e504bfad60b485450578e05678ed3e8e8c4751d3c6160be17160d63ec90f9';
const PAIRING = `wc:${TOPIC}@2?relay-protocol=irn&symKey=587d`;

test.each([
  ['swap.example', true],
  ['https://swap.example/a/b?c=d#e', true],
  ['HTTP://swap.example', true],
  ['swap.example:8080/trade', true],
  ['localhost:4700/strangers', true],
  ['127.0.0.1:4700', true],
  ['', false],
  ['https://', false],
  ['bitcoin', false],
  ['what is a.dapp', false],
  ['0.5', false],
  ['sari@mail.example', false],
  ['javascript:alert(1)', false],
  ['dovra://market/BTC', false],
  ['file:///etc/hosts', false],
  [PAIRING, false],
])('%s is an address that loads: %s', (text, isValid) => expect(isUrlValid(text)).toBe(isValid));

test('a scheme is added once, and a host is known by its port, too', () => {
  expect(appendPrefixHttps(appendPrefixHttps('swap.example'))).toBe('https://swap.example');
  expect(appendPrefixHttps('Http://swap.example')).toBe('Http://swap.example');
  expect(getUrlHost('https://www.swap.example:81/a?b#c')).toBe('www.swap.example:81');
  expect(getUrlHost('no address')).toBeUndefined();
  expect(['https://swap.example/', 'https://swap.example/usdc?to=eth#top', ''].map(pageKey)).toEqual([
    'swap.example',
    'swap.example/usdc?to=eth',
    '',
  ]);
});

// With room for 17, "swap.example:8080" fills it exactly, and the path is dropped without an
// ellipsis. With 14, the ellipsis takes one place and the last 13 letters of the host remain.
test.each([
  ['https://swap.example/', 20, 'swap.example'],
  ['https://swap.example/trade/usdc', 20, 'swap.example/trade/…'],
  ['https://swap.example:8080/trade', 17, 'swap.example:8080'],
  ['https://dovra.example.and.much.more.thief.example/', 14, '…thief.example'],
  ['https://dovra.example@thief.example/', 20, 'thief.example'],
])('the end of the host in %s stays in view', (address, letters, shown) =>
  expect(shownAddress(address, letters)).toBe(shown),
);

// "wc%" is malformed encoding, so decoding throws and the result is undefined. The next one
// decodes well but has no symKey.
test.each([
  [PAIRING, PAIRING],
  [`dovra://web3wallet/wc?uri=${encodeURIComponent(PAIRING)}`, PAIRING],
  [`https://wallet.example/wc?uri=${encodeURIComponent(PAIRING)}`, PAIRING],
  ['dovra://web3wallet/wc?uri=wc%', undefined],
  ['dovra://web3wallet/wc?uri=wc%3Awithout-a-key', undefined],
  ['https://swap.example', undefined],
])('the request to connect a dapp in %s', (address, pairing) => expect(pairingIn(address)).toBe(pairing));
