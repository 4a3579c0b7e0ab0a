/*
 * Checks which links of a payment page may open another app and which have to stay in the page.
 * The first table expects an address, at times with a web page to fall back on; the second expects
 * neither.
 */
import { wayOut } from './wayOut';

// The app's own id counts as one of its schemes. `wayOut` asks for it at each check, so setting it
// after the import is early enough.
beforeAll(() => {
  process.env.EXPO_PUBLIC_APPLICATION_ID = 'com.zevok.dovra';
});

test.each([
  ['wallet://pay?id=7#now', { app: 'wallet://pay?id=7#now' }],
  ['tel:+62215550100', { app: 'tel:+62215550100' }],
  ['intent://pay?id=7#Intent;scheme=wallet;package=id.wallet;end', { app: 'wallet://pay?id=7' }],
  ['intent:wallet://pay#Intent;end', { app: 'wallet://pay' }],
  [
    'intent://pay#Intent;scheme=wallet;S.browser_fallback_url=https%3A%2F%2Fpay.test%2F%3Fa%3D1;end',
    { app: 'wallet://pay', page: 'https://pay.test/?a=1' },
  ],
  ['intent://pay#Intent;scheme=wallet;S.browser_fallback_url=javascript%3Aalert(1);end', { app: 'wallet://pay' }],
  ['intent://pay#Intent;scheme=wallet;S.browser_fallback_url=%;end', { app: 'wallet://pay' }],
])('%s leaves the page', (link, way) => {
  expect(wayOut(link)).toEqual(way);
});

// The space and the line break keep a scheme from being recognised, and without one a link stays.
// Intents are judged by the address they stand for, so "scheme=dovra" is refused like a plain
// dovra link.
test.each([
  'javascript:alert(1)',
  'JavaScript:alert(1)',
  ' javascript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,hello',
  'blob:https://pay.test/7',
  'file:///data/data/com.zevok.dovra/files',
  'content://com.zevok.dovra.files/report.pdf',
  'dovra://web3wallet/swap',
  'DOVRA://web3wallet/swap',
  'wc:7f6e504b@2?relay-protocol=irn',
  'com.zevok.dovra://settings',
  'intent:#Intent;component=com.zevok.dovra/.MainActivity;end',
  'intent://web3wallet/swap#Intent;scheme=dovra;end',
  'intent://app.dovra.test/settings#Intent;scheme=https;package=com.zevok.dovra;end',
  'wallet',
])('%j stays in the page', (link) => {
  // `toEqual` passes over undefined fields, so this holds although both keys are present.
  expect(wayOut(link)).toEqual({});
});
