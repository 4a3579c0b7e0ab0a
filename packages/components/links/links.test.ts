/*
 * Follows web addresses to where they open and checks which links count as web addresses. The
 * browser mock and the in-app handler both write to `opened`: a plain string means the browser, an
 * object means a page inside the app.
 */
import { BrowserLink } from './BrowserLink';
import { isWebAddress } from './isWebAddress';

const opened: unknown[] = [];

beforeEach(() => {
  opened.length = 0;
  jest.spyOn(window, 'open').mockImplementation((address) => {
    opened.push(address);
    // Stands for a window that did open; the null in a later test leads to the fallback instead.
    return {} as Window;
  });
  BrowserLink.initialize({ trustedDomains: ['old.test'], webViewHandler: () => {} });
  // The second set-up replaces the first, which is why old.test must open outside the app.
  BrowserLink.initialize({ trustedDomains: ['dovra.test'], webViewHandler: (page) => opened.push(page) });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['https://dovra.test', true],
  ['https://help.dovra.test/fees?lang=id', true],
  ['https://dovra.test.evil.test', false],
  ['https://notdovra.test', false],
  ['https://evil.test/?next=https://dovra.test', false],
  ['https://dovra.test@evil.test/', false],
  ['https://old.test', false],
])('%s opens inside the app: %s', async (url, isOurs) => {
  await BrowserLink.openWebView(url, 'Title');
  expect(opened).toEqual([isOurs ? { title: 'Title', url } : url]);
});

test('what the browser does not open is shown inside the app', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  await BrowserLink.openWebView('https://other.test');
  // A scheme that would run inside the app's own page never reaches the browser.
  await BrowserLink.openWebView('javascript://dovra.test/%0aalert(1)');
  // `toEqual` passes over the undefined title that the handler also gets.
  expect(opened).toEqual([
    { ignoreUrlPattern: true, url: 'https://other.test' },
    { ignoreUrlPattern: true, url: 'javascript://dovra.test/%0aalert(1)' },
  ]);
});

// Capitals in the scheme pass, while a leading space fails because the pattern is anchored at the
// start.
test.each([
  ['https://kopi.example/a?b=1', true],
  ['HTTP://kopi.example', true],
  ['javascript:alert(1)', false],
  [' https://kopi.example', false],
  ['dovra://web3wallet/swap', false],
  ['wc:7f6e504b@2?relay-protocol=irn', false],
  ['data:text/html,https://kopi.example', false],
  [undefined, false],
])('%s is a web address: %s', (link, expected) => {
  expect(isWebAddress(link)).toBe(expected);
});
