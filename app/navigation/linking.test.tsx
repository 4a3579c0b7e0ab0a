/*
 * Tests how links become open screens and how open screens become addresses. Some checks call the
 * two conversions of the linking config directly, others send links to a running container whose
 * empty navigators are built from the link table itself, so a new entry there is covered without a
 * change here. States are compared as short texts that name the screens and their text parameters.
 * Nobody signs in, and the expectations hold for a guest only: a customer is refused the log-in
 * page, and a locked device the market.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  findFocusedRoute,
  type InitialState,
  NavigationContainer,
  type ParamListBase,
  type PathConfigMap,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { openAddress } from 'packages/platform/addresses';
import type { ComponentType } from 'react';
import { linkingConfig } from './linking';
import { linkTable } from './linkTable';
import { useIncomingAddresses } from './useIncomingAddresses';

const read = (path: string) => linkingConfig.getStateFromPath!(path, linkTable);
const address = (state: InitialState) => linkingConfig.getPathFromState!(state, linkTable);

/**
 * Only texts are written out; nested params and other objects are left out. A link's value is a
 * text unless the table parses it, so a parameter missing from the result was really dropped on
 * the way.
 */
const plain = (params: object = {}) =>
  Object.entries(params).flatMap(([key, value]) => (typeof value === 'string' ? ` ${key}=${value}` : []));
/** The screens that are open, like "MainStack(MainScreen MarketDetailScreen currencyGroup=BTC)". */
const write = (state: InitialState | undefined): string =>
  (state?.routes ?? [])
    .map(({ name, params, state: inner }) => name + plain(params).join('') + (inner ? `(${write(inner)})` : ''))
    .join(' ');
/**
 * Looks at the innermost open screen alone. Without a state it gives the text "undefined", which
 * matches no screen.
 */
const focused = (state: InitialState | undefined) => {
  const { name, params } = (state && findFocusedRoute(state)) ?? {};
  return name + plain(params).join('');
};

type Screens = PathConfigMap<ParamListBase>;
type Entry = { path?: string; exact?: boolean; screens?: Screens; initialRouteName?: string };
const Blank = () => null;

/** Empty screens in navigators that are nested as the links expect them. */
function navigator(name: string, screens: Screens, first?: string): ComponentType {
  // The two MainScreens hold tabs, where a link switches to a page that lies beside the others.
  // Everything else is a stack, where it lies on top.
  const Navigator = /^(W3W)?MainScreen$/.test(name)
    ? createBottomTabNavigator<ParamListBase>()
    : createNativeStackNavigator<ParamListBase>();
  // The first screen is put in front because a navigator starts with its first child, and because
  // the table may have no path for it, as with W3WHomeTabScreen. Where the table has an entry too,
  // that one replaces the empty path but keeps the place in front.
  const entries = Object.entries({ ...(first && { [first]: '' }), ...screens }).map(([inner, entry]) => {
    const { screens: below, initialRouteName } = entry as Entry;
    const component = below ? navigator(inner, below, initialRouteName) : Blank;
    return <Navigator.Screen key={inner} name={inner} component={component} />;
  });
  // The component is made once, outside any render. A new one for each render would be another
  // type to React, which would then mount the screens afresh and lose their state.
  return () => <Navigator.Navigator>{entries}</Navigator.Navigator>;
}

const AppStack = navigator('AppStack', linkTable.screens);
const container = createNavigationContainerRef<ParamListBase>();
function App() {
  useIncomingAddresses();
  return <AppStack />;
}

const startApp = () =>
  render(
    <NavigationContainer ref={container} linking={linkingConfig}>
      <App />
    </NavigationContainer>,
  );
/** A link that reaches the running app, from a notification say. */
const follow = (link: string) => act(() => void openAddress(link));

test('links open their screens at a start and in the running app, and the address leads back to them', () => {
  // The values leave out the Main around them. Within brackets the last screen is the one in view
  // and those before it lie beneath: market/BTC has MainScreen under it, so that there is
  // somewhere to go back to.
  const links = {
    'market/search': 'MainStack(MainScreen MarketSearchScreen)',
    'market/BTC': 'MainStack(MainScreen MarketDetailScreen currencyGroup=BTC)',
    market: 'MainStack(MainScreen(MarketScreen))',
    'explore/2': 'MainStack(MainScreen(ExploreScreen tabIndex=2))',
    'web3wallet/browser': 'MainStack W3WStack(W3WMainScreen(W3WHomeTabScreen W3WBrowserTabScreen))',
    'web3wallet/token/eth/0x1': 'MainStack W3WStack(W3WMainScreen W3WTokenDetailScreen blockchainId=eth tokenId=0x1)',
    'price-alert/onboarding': 'MainStack(MainScreen PriceAlertStack(PriceAlertOnboardingScreen))',
    'earn/BTC/topup': 'MainStack(MainScreen EarnWalletTopupScreen currencyGroup=BTC)',
    'earn/history': 'MainStack(MainScreen EarnInOutScreen)',
    'earn/flexible': 'MainStack(MainScreen EarnProductScreen tabRoute=flexible)',
    'earn/bonus-rate': 'MainStack(MainScreen EarnBonusRateDetailScreenV2)',
    'referral/commission-calculation': 'MainStack(MainScreen ReferralDetailAndSimulationScreen)',
    'referralv2/code-entry': 'MainStack ReferralV2CodeEntryScreen',
    settings: 'MainStack(MainScreen SettingsScreen)',
    login: 'MainStack LoginScreen',
    transfer: 'MainStack TransferBalanceScreen',
    'pro/trade/BTC-IDR': 'MainStack ProStack(ProSplashScreen feature=trade subFeature=BTC-IDR)',
    'chat-support/retail': 'MainStack(MainScreen ChatSupportScreen flow=retail)',
    'trading-competition/12/spring-cup':
      'MainStack TradingCompetitionWebViewScreen campaignId=12 dovraBlogSlug=spring-cup',
    // Only the page's address and its title come from outside.
    'webview?link=https:/dovra.test/a?b=1&title=Fees&ignoreUrlPattern=false':
      'MainStack WebViewDeeplinkScreen link=https://dovra.test/a?b=1 title=Fees',
    // Texts are no records: what the page knows of these by itself must not be a stranger's.
    'transaction/7?transaction=x&tradingType=PAY':
      'MainStack(MainScreen TransactionDetailScreen transactionId=7 tradingType=PAY)',
    'web3wallet/token/eth/0x2?token=x':
      'MainStack W3WStack(W3WMainScreen W3WTokenDetailScreen blockchainId=eth tokenId=0x2)',
    'nowhere/at/all?title=Your%20account%20is%20closed': 'MainStack Default404Screen',
    'market/%E0%A4%A': 'MainStack Default404Screen',
  };
  startApp();
  // Each link is read as at a start, turned into an address and read again, and then followed in
  // the one app that stays open throughout. There only the focused screen is compared, since the
  // earlier links have left their own screens beneath.
  for (const [path, opened] of Object.entries(links)) {
    const state = read(path);
    expect(`${path}: ${write(state)}`).toBe(`${path}: Main(${opened})`);
    expect(write(read(address(state!)))).toBe(`Main(${opened})`);
    follow(`dovra://${path}`);
    expect(`${path}: ${focused(container.getRootState())}`).toBe(`${path}: ${focused(state)}`);
  }
});

test('the address of a page that was not found is the one typed, or that of the page beneath', () => {
  expect(address(read('/markt/BTC?from=mail')!)).toBe('/markt/BTC?from=mail');
  // Inside Main, these are the routes that a link to a market opens. The 404 screen laid over them
  // has no path of its own, so the search for an address goes on to the market below.
  const { routes } = read('/market/BTC')!.routes[0]!.state!;
  const missing = {
    routes: [{ name: 'Main', state: { index: 1, routes: [...routes, { name: 'Default404Screen' }] } }],
  };
  expect(address(missing)).toBe('/market/BTC');
});

test('a reload comes back to the tab of Pro that was open, and to its market', () => {
  // OrderScreen lies on top and has no address, so the tabs beneath it decide. With index 0 the
  // trade tab counts although the wallet is the last in the list, and its symbol travels along as
  // a query.
  const at = (index: number) => {
    const trade = {
      name: 'ProTradeStack',
      state: { routes: [{ name: 'ProTradeScreen', params: { symbol: 'ETH-IDR' } }] },
    };
    const tabs = { name: 'ProMainScreen', state: { index, routes: [trade, { name: 'ProWalletScreen' }] } };
    const pro = { name: 'ProStack', state: { routes: [tabs, { name: 'OrderScreen' }] } };
    return address({ routes: [{ name: 'Main', state: { index: 1, routes: [{ name: 'MainStack' }, pro] } }] });
  };
  expect([at(0), at(1)]).toEqual(['/pro/trade/?symbol=ETH-IDR', '/pro/wallet']);

  // The page has no address here, so the area's own entry is used, but only while MainStack lies
  // beneath. Cutting that off with slice(1) puts the area at the bottom, which gives "/".
  const visit = (area: string, page: string) => [
    { name: 'MainStack' },
    { name: area, state: { routes: [{ name: page }] } },
  ];
  const inApp = (routes: InitialState['routes']) => address({ routes: [{ name: 'Main', state: { routes } }] });
  expect(inApp(visit('ProStack', 'ProMainScreen'))).toBe('/pro');
  expect(inApp(visit('W3WStack', 'W3WOnboardingRestoreScreen'))).toBe('/web3wallet');
  // Who lives there comes back by the app's own start, and has nothing beneath.
  expect(inApp(visit('ProStack', 'ProMainScreen').slice(1))).toBe('/');
  expect(write(read(at(0)))).toBe('Main(MainStack ProStack(ProSplashScreen feature=trade symbol=ETH-IDR))');
});

/** An address for every screen of the table, with its optional parts and without them. */
function addressesOf(screens: Screens, above = ''): [link: string, screen: string][] {
  return Object.entries(screens).flatMap(([name, entry]) => {
    const { path, exact, screens: below = {} } = (typeof entry === 'string' ? { path: entry } : entry) as Entry;
    // Joins patterns as the library does, so that the links below fit what it matches.
    const pattern = exact || !above ? (path ?? above) : `${above}/${path}`;
    // Drops all optional parts together: explore/:tabIndex? gives explore/a-tabIndex and explore.
    // A pattern without such parts gives the same link twice, which becomes one key in the test
    // below.
    const links = path === undefined ? [] : [pattern, pattern.replace(/\/:\w+\?/g, '')];
    const filled = links.map((link): [string, string] => [link.replace(/:(\w+)\??/g, 'a-$1'), name]);
    return [...filled, ...addressesOf(below, pattern)];
  });
}

test('no screen takes the address of another one', () => {
  const expected = Object.fromEntries(addressesOf(linkTable.screens));
  // A filled-in parameter must not fall to a neighbour: market/search belongs to the search, and
  // market/a-currencyGroup to the market's details.
  const opened = Object.keys(expected).map((link) => [link, findFocusedRoute(read(link)!)?.name]);
  expect(Object.fromEntries(opened)).toEqual(expected);
});

test('a pairing request reaches the web3 wallet, and a link to nowhere changes nothing', () => {
  startApp();
  const pairing = 'wc:7f6e504b@2?relay-protocol=irn&symKey=58a1';
  follow(pairing);
  // Kept to compare with at the end, when the links without a page must have left the screens and
  // their parameters as they were.
  const open = write(container.getRootState());
  expect(open).toContain(`W3WMainScreen wc=wc uri=${pairing}`);
  // Not in the browser's address nor in its history: whoever has the key could listen in.
  expect(address(container.getRootState()!)).toBe('/web3wallet');
  for (const link of ['dovra://', 'dovra://?from=mail']) follow(link);
  expect(write(container.getRootState())).toBe(open);
});
