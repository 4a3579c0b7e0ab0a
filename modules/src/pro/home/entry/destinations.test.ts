/*
 * Checks which pages a link opens, by turning both sides into short text. `open` takes an address
 * apart into the fields of a link, asks `destinationOf` for the routes, and `write` prints them
 * with nested routes in brackets. Pages that lie on top of each other are separated by a space,
 * the lowest first.
 */
import { destinationOf } from './destinations';

type Route = { name: string; params?: object; state?: { routes: Route[] } };

/** "ProMainScreen(ProMarketScreen{"marketTab":"futures"}) ProProfileScreen" */
const write = (routes: Route[]): string =>
  routes
    .map(({ name, params, state }) => {
      // `JSON.stringify` drops undefined values, so params such as `{ side: undefined }` print as
      // nothing. The order of the keys does show, and the expected texts depend on it.
      const given = JSON.stringify(params ?? {});
      return name + (given === '{}' ? '' : given) + (state ? `(${write(state.routes)})` : '');
    })
    .join(' ');

const open = (address: string, visitor = { isAccountReady: true, isEntryAllowed: true }) => {
  const { pathname, searchParams } = new URL(address, 'dovra://pro/');
  // The path starts with a slash, so the first piece is empty and is skipped:
  // `/wallet/futures/margin-details` gives `wallet`, `futures` and `margin-details`.
  const [, feature, subFeature, subFeatureDetail] = pathname.split('/');
  const link = { feature, subFeature, subFeatureDetail, ...Object.fromEntries(searchParams) };
  return write(destinationOf(link, visitor) as Route[]);
};

// Besides plain links, the rows cover unknown names, a name that every object inherits
// (`constructor`), and a longer path that falls back to its known beginning, as `/market/anything`
// does to `market`.
test.each([
  ['/', 'ProMainScreen'],
  ['/somewhere', 'ProMainScreen'],
  ['/constructor', 'ProMainScreen'],
  ['/futures', 'ProMainScreen'],
  ['/home/futures', 'ProMainScreen(ProHomeScreen{"tab":"futures"})'],
  ['/market/anything', 'ProMainScreen(ProMarketScreen{"marketTab":"spot"})'],
  ['/setting', 'ProMainScreen ProProfileScreen'],
  ['/trade?symbol=BTC-IDR&side=buy', 'ProMainScreen(ProTradeStack(ProTradeScreen{"side":"buy","symbol":"BTC-IDR"}))'],
  ['/futures/trade?symbol=BTCUSDT-PERP', 'ProMainScreen(PerpsTradeStack(PerpsTradeScreen{"symbol":"BTCUSDT-PERP"}))'],
  ['/futures/history-order', 'ProMainScreen PerpsHistoryScreen{"tab":"order-history"}'],
  ['/wallet/futures', 'ProMainScreen(ProWalletScreen{"mode":"SPOT","showMarginDetail":false})'],
  [
    '/wallet/futures/margin-details',
    'ProMainScreen(ProWalletScreen{"mode":"PERPS-OPEN-POSITION","showMarginDetail":true})',
  ],
  ['/transfer', 'ProMainScreen TransferBalanceScreen{"symbol":"IDR","source":"RETAIL","destination":"PRO"}'],
  [
    '/transfer?symbol=BTC&source=PRO-SPOT&dest=PRO-FUTURES',
    'ProMainScreen TransferBalanceScreen{"symbol":"BTC","source":"PRO","destination":"PERPS"}',
  ],
  ['/receive', 'ProMainScreen ProReceiveAssetSelectionScreen'],
  ['/history-transfer', 'ProMainScreen HistoryScreen{"tab":"transfer"}'],
])('the link %s opens %s', (link, pages) => {
  expect(open(link)).toBe(pages);
});

// The guest is turned away before any destination is looked up, while `/market` needs no account
// and still opens.
test('what only customers have opens for nobody else, and what is switched off leads to the wallet', () => {
  const guest = { isAccountReady: false, isEntryAllowed: true };
  expect(['/transfer', '/send', '/history-order'].map((link) => open(link, guest))).toEqual(
    Array.from({ length: 3 }, () => 'ProMainScreen'),
  );
  expect(open('/market', guest)).toContain('ProMarketScreen');
  expect(open('/send', { isAccountReady: true, isEntryAllowed: false })).toBe(
    'ProMainScreen(ProWalletScreen{"showMarginDetail":false})',
  );
});
