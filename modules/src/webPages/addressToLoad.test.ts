process.env.EXPO_PUBLIC_WEB_DOMAIN = 'dovra.test';
const { addressToLoad } = require('./addressToLoad') as typeof import('./addressToLoad');

const browserURL = URL;
// Phones read addresses with a parser of their own.
const { URL: phoneURL } = require('whatwg-url-minimum') as { URL: typeof URL };

afterAll(() => {
  globalThis.URL = browserURL;
});

describe.each([
  ['a browser', browserURL],
  ['a phone', phoneURL],
])('in %s', (_where, parser) => {
  beforeAll(() => {
    globalThis.URL = parser;
  });

  test.each([
    ['https://dovra.test', 'https://dovra.test/'],
    ['HTTPS://Help.Dovra.test:8443/faq?lang=id#fees', 'https://help.dovra.test:8443/faq?lang=id#fees'],
    ['https://notdovra.test', undefined],
    ['https://dovra.test.evil.test', undefined],
    ['https://evil.test/dovra.test?next=https://dovra.test#.dovra.test', undefined],
    ['https://dovra.test@evil.test', undefined],
    ['https://dovra.test:443@evil.test', undefined],
    ['https://evil.test\\@dovra.test', undefined],
    ['https://evil.test\\.dovra.test', undefined],
    ['https://evil.test%2f.dovra.test', undefined],
    // iPhones take what stands before the "@" for a name, and would open the other host.
    ['https://dovra.test\\@evil.test', 'https://dovra.test/@evil.test'],
    ['//dovra.test', undefined],
    ['javascript://dovra.test/%0aalert(1)', undefined],
    ['dovra://dovra.test', undefined],
    ['', undefined],
  ])('of ours: %s', (link, loaded) => expect(addressToLoad(link)).toBe(loaded));

  test.each([
    ['https://evil.test', 'https://evil.test/'],
    ['javascript:alert(1)', undefined],
    ['file:///data/user/0/app', undefined],
  ])('whoever it belongs to: %s', (link, loaded) => expect(addressToLoad(link, true)).toBe(loaded));
});
