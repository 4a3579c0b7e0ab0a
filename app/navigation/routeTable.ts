/*
 * Gathers the route tables of the shell, the features and two packages in one registry, then reads
 * the combined result back as routeTable. All of this runs while the module loads, so an import is
 * enough to have the table, and the registrations have to stand before the closing getRoutes()
 * call. The navigators in stacks.tsx draw their screens from the result by filtering on each
 * entry's `in`, and tabs.tsx looks up a tab's screen in it by name.
 */
import { routes as dca } from 'modules/dca/routes';
import { routes as debug } from 'modules/debug/public';
import { routes as earn } from 'modules/earn/routes';
import { routes as futures } from 'modules/futures/routes';
import { routes as perpsTrade } from 'modules/futures/trading/routes';
import { routes as home } from 'modules/home/routes';
import { routes as kyc } from 'modules/identity/routes';
import { routes as market } from 'modules/market/routes';
import { routes as proCore } from 'modules/pro/core/routes';
import { routes as proHome } from 'modules/pro/home/routes';
import { routes as proMarkets } from 'modules/pro/markets/routes';
import { routes as proPortfolio } from 'modules/pro/portfolio/routes';
import { routes as proShared } from 'modules/pro/shared/routes';
import { routes as proTrade } from 'modules/pro/trade/routes';
import { routes as proWallet } from 'modules/pro/wallet/routes';
import { routes as referral } from 'modules/referral/routes';
import { routes as security } from 'modules/security/routes';
import { routes as staking } from 'modules/staking/routes';
import { routes as trade } from 'modules/trade/routes';
import { routes as addressBook } from 'modules/transaction/addressBook/routes';
import { routes as assetPicker } from 'modules/transaction/assetPicker/routes';
import { routes as history } from 'modules/transaction/history/routes';
import { routes as receive } from 'modules/transaction/receive/routes';
import { routes as send } from 'modules/transaction/send/routes';
import { routes as taxReport } from 'modules/transaction/taxReport/routes';
import { routes as topup } from 'modules/transaction/topup/routes';
import { routes as withdraw } from 'modules/transaction/withdraw/routes';
import { routes as bank } from 'modules/user/bank/routes';
import { routes as setting } from 'modules/user/setting/routes';
import { routes as support } from 'modules/user/support/routes';
import { routes as wallet } from 'modules/wallet/routes';
import { routes as web3Browser } from 'modules/web3-wallet/browser/routes';
import { routes as web3Core } from 'modules/web3-wallet/core/routes';
import { routes as web3Home } from 'modules/web3-wallet/home/routes';
import { routes as web3Keys } from 'modules/web3-wallet/keys/routes';
import { routes as web3Nfts } from 'modules/web3-wallet/nfts/routes';
import { routes as web3Screener } from 'modules/web3-wallet/screener/routes';
import { routes as web3Swap } from 'modules/web3-wallet/swap/routes';
import { routes as web3Token } from 'modules/web3-wallet/token/routes';
import { routes as web3Tokens } from 'modules/web3-wallet/tokens/routes';
import { routes as web3Transfer } from 'modules/web3-wallet/transfer/routes';
import { routes as walletConnect } from 'modules/web3-wallet/walletConnect/routes';
import { routes as webPages } from 'modules/webPages/routes';
import type { Routes } from 'packages/navigation/routes';
import { RewardRoutes } from 'packages/rewards';
import { DovraUsernameRoutes } from 'packages/username';
import { AppRouteRegistry } from './AppRouteRegistry';
import { routes as shell } from './routes';

/**
 * A new feature needs a place in this list as well as its import: the loop below registers what
 * stands here, and screensOf in stacks.tsx makes a Stack.Screen only for names found in
 * routeTable. The loop goes from top to bottom, so dca is registered first and webPages last.
 */
const features: Routes[] = [
  dca,
  debug,
  earn,
  futures,
  home,
  market,
  proCore,
  proHome,
  proMarkets,
  perpsTrade,
  proShared,
  proTrade,
  proPortfolio,
  proWallet,
  referral,
  security,
  staking,
  trade,
  addressBook,
  assetPicker,
  history,
  receive,
  send,
  taxReport,
  topup,
  withdraw,
  bank,
  kyc,
  setting,
  support,
  wallet,
  web3Browser,
  web3Core,
  web3Home,
  web3Keys,
  web3Nfts,
  web3Screener,
  web3Swap,
  web3Token,
  web3Tokens,
  web3Transfer,
  walletConnect,
  webPages,
];

/**
 * Registrations and the final read must go through this same instance, or routeTable would lack
 * what was registered elsewhere.
 */
const registry = AppRouteRegistry.getInstance();
// The shell hands over its bare table here, whereas register() is given an object that returns its
// table from getRoutes().
registry.registerLegacyRoutes(shell);
// Each table is wrapped to fit register(). `routes` is a fresh constant in each round, so every
// closure keeps its own table: the first one returns dca even if it is called after the loop has
// ended.
for (const routes of features) registry.register({ getRoutes: () => routes });
// These two are passed as instances, without the wrapper that the plain tables need.
registry.register(new DovraUsernameRoutes());
registry.register(new RewardRoutes());

/** Every route of the app by its name. */
export const routeTable = registry.getRoutes();
