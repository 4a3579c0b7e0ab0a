import type { ParamListBase, PartialState, StackNavigationState } from '@react-navigation/native';
import { K_ORDER_HISTORY_ROUTE_KEY, K_PERPS_TAB_KEY, K_SPOT_TAB_KEY } from 'modules/pro/core/public';
import { K_PERPS_MODE, K_PRO_MODE, K_RETAIL_MODE } from 'packages/config/constants';
import type { RouteName, RouteParams } from 'packages/navigation/routes';
import type { ProLink } from '../routes';

type Route = PartialState<StackNavigationState<ParamListBase>>['routes'][number];

/** Who opens a link, as far as that decides where it leads. */
type Visitor = {
  /** Signed in, with an approved identity. */
  isAccountReady: boolean;
  /** Whether the exchange offers what the link is for. */
  isEntryAllowed: boolean;
};

const home: Route[] = [{ name: 'ProMainScreen' }];

/** One of the tabs, or a page within it. */
const tab = <Name extends RouteName>(name: Name, params?: RouteParams[Name], page?: Route): Route[] => [
  {
    name: 'ProMainScreen',
    state: { routes: [{ name, params, state: page && { routes: [page] } }] },
  },
];
/** A page of its own, from which the way back leads to the tabs. */
const above = <Name extends RouteName>(name: Name, params?: RouteParams[Name]): Route[] => [...home, { name, params }];

// Links bring any text, and an object has more names than those given here.
const wallets = new Map<string, typeof K_RETAIL_MODE | typeof K_PRO_MODE | typeof K_PERPS_MODE>([
  ['RETAIL', K_RETAIL_MODE],
  ['PRO-SPOT', K_PRO_MODE],
  ['PRO-FUTURES', K_PERPS_MODE],
]);

const wallet = (mode?: NonNullable<RouteParams['ProWalletScreen']>['mode'], showMarginDetail = false) =>
  tab('ProWalletScreen', { mode, showMarginDetail });

type Destination = (link: ProLink, visitor: Visitor) => Route[];

/** Where each link leads. The longest path that is known here counts. */
const destinations: Record<string, Destination> = {
  home: () => tab('ProHomeScreen', { tab: K_SPOT_TAB_KEY }),
  'home/futures': () => tab('ProHomeScreen', { tab: K_PERPS_TAB_KEY }),
  market: () => tab('ProMarketScreen', { marketTab: K_SPOT_TAB_KEY }),
  'market/futures': () => tab('ProMarketScreen', { marketTab: K_PERPS_TAB_KEY }),
  setting: () => above('ProProfileScreen'),
  trade: ({ side, source, symbol, type }) =>
    tab('ProTradeStack', undefined, { name: 'ProTradeScreen', params: { side, source, symbol, type } }),
  'futures/trade': ({ symbol, type }) =>
    tab('PerpsTradeStack', undefined, { name: 'PerpsTradeScreen', params: { symbol, type } }),
  'futures/history-order': () => above('PerpsHistoryScreen', { tab: K_ORDER_HISTORY_ROUTE_KEY }),
  wallet: () => wallet('SPOT'),
  'wallet/overview': () => wallet('OVERVIEW'),
  'wallet/futures/margin-details': () => wallet('PERPS-OPEN-POSITION', true),
  'wallet/futures/open-orders': () => wallet('PERPS-OPEN-ORDER'),
  'wallet/futures/open-positions': () => wallet('PERPS-OPEN-POSITION'),
  transfer: ({ symbol, source = '', dest = '' }) =>
    above('TransferBalanceScreen', {
      symbol: symbol || 'IDR',
      source: wallets.get(source) ?? K_RETAIL_MODE,
      destination: wallets.get(dest) ?? K_PRO_MODE,
    }),
  'transfer-confirm': () =>
    above('TransferBalanceScreen', { symbol: 'IDR', source: K_RETAIL_MODE, destination: K_PRO_MODE }),
  receive: (_, { isEntryAllowed }) => (isEntryAllowed ? above('ProReceiveAssetSelectionScreen') : wallet()),
  send: (_, { isEntryAllowed }) => (isEntryAllowed ? above('ProSendAssetSelectionScreen') : wallet()),
  'history-order': () => above('OrderScreen'),
  'history-sendreceive': () => above('HistoryScreen', { tab: 'send-receive' }),
  'history-transfer': () => above('HistoryScreen', { tab: 'transfer' }),
};

const forAccounts = new Set([
  'transfer',
  'transfer-confirm',
  'receive',
  'send',
  'history-order',
  'history-sendreceive',
  'history-transfer',
]);

/** Whether a link leads to money or histories, which only a customer can have. */
export const needsAccount = ({ feature = '' }: ProLink) => forAccounts.has(feature);

export const isHistory = ({ feature = '' }: ProLink) => feature.startsWith('history-');

/** The pages of the Pro area that a link opens, the first one at the bottom; its home where it names nothing known. */
export function destinationOf(link: ProLink, visitor: Visitor): Route[] {
  if (needsAccount(link) && !visitor.isAccountReady) return home;
  const path = [link.feature, link.subFeature, link.subFeatureDetail];
  const known = [3, 2, 1]
    .map((length) => path.slice(0, length).join('/'))
    .find((name) => Object.hasOwn(destinations, name));
  return known ? destinations[known]!(link, visitor) : home;
}
