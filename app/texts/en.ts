/*
 * Joins the English JSON files of the app's modules and packages into one flat table from key to
 * text. The strings stay in the folders of the features they belong to, and a new folder needs
 * both an import and a spread here before its texts can show. `loadTexts` hands out this table for
 * each language other than `id`, which makes English the fallback. On phones the module is
 * required on demand, in the browser it is imported as a chunk. It takes in `./first/en` as well,
 * so it also covers what a newcomer was given first.
 */
import announcements from 'modules/announcements/text/en.json';
import coins from 'modules/coins/text/en.json';
import contacts from 'modules/contacts/text/en.json';
import dca from 'modules/dca/text/en.json';
import debug from 'modules/debug/text/en.json';
import earn from 'modules/earn/text/en.json';
import futuresDemo from 'modules/futures/demo/text/en.json';
import futuresGuard from 'modules/futures/guard/text/en.json';
import futuresHistory from 'modules/futures/history/text/en.json';
import futuresMargin from 'modules/futures/margin/text/en.json';
import futuresTab from 'modules/futures/tab/text/en.json';
import futures from 'modules/futures/text/en.json';
import futuresTrading from 'modules/futures/trading/text/en.json';
import futuresVerification from 'modules/futures/verification/text/en.json';
import futuresWallet from 'modules/futures/wallet/text/en.json';
import explore from 'modules/home/explore/text/en.json';
import inbox from 'modules/home/inbox/text/en.json';
import home from 'modules/home/text/en.json';
import homes from 'modules/homes/text/en.json';
import ekyc from 'modules/identity/ekyc/text/en.json';
import identity from 'modules/identity/text/en.json';
import wizard from 'modules/identity/wizard/text/en.json';
import market from 'modules/market/text/en.json';
import notification from 'modules/notification/text/en.json';
import prices from 'modules/prices/text/en.json';
import proCore from 'modules/pro/core/text/en.json';
import proHome from 'modules/pro/home/text/en.json';
import proMarkets from 'modules/pro/markets/text/en.json';
import proPortfolio from 'modules/pro/portfolio/text/en.json';
import proShared from 'modules/pro/shared/text/en.json';
import proTrade from 'modules/pro/trade/text/en.json';
import proWallet from 'modules/pro/wallet/text/en.json';
import records from 'modules/records/text/en.json';
import referral from 'modules/referral/text/en.json';
import security from 'modules/security/text/en.json';
import sharedPages from 'modules/shared/pages/text/en.json';
import staking from 'modules/staking/text/en.json';
import trade from 'modules/trade/text/en.json';
import addressBook from 'modules/transaction/addressBook/text/en.json';
import history from 'modules/transaction/history/text/en.json';
import receive from 'modules/transaction/receive/text/en.json';
import recipient from 'modules/transaction/send/recipient/text/en.json';
import sendReview from 'modules/transaction/send/review/text/en.json';
import send from 'modules/transaction/send/text/en.json';
import taxReport from 'modules/transaction/taxReport/text/en.json';
import eWallet from 'modules/transaction/topup/eWallet/text/en.json';
import topup from 'modules/transaction/topup/text/en.json';
import withdraw from 'modules/transaction/withdraw/text/en.json';
import bank from 'modules/user/bank/text/en.json';
import requests from 'modules/user/setting/requests/text/en.json';
import setting from 'modules/user/setting/text/en.json';
import support from 'modules/user/support/text/en.json';
import wallet from 'modules/wallet/text/en.json';
import web3Browser from 'modules/web3-wallet/browser/text/en.json';
import web3WalletCore from 'modules/web3-wallet/core/text/en.json';
import web3Dapps from 'modules/web3-wallet/dapps/text/en.json';
import web3Home from 'modules/web3-wallet/home/text/en.json';
import web3Keys from 'modules/web3-wallet/keys/text/en.json';
import web3Nfts from 'modules/web3-wallet/nfts/text/en.json';
import web3Parts from 'modules/web3-wallet/parts/text/en.json';
import web3Screener from 'modules/web3-wallet/screener/text/en.json';
import web3Swap from 'modules/web3-wallet/swap/text/en.json';
import web3Token from 'modules/web3-wallet/token/text/en.json';
import web3Tokens from 'modules/web3-wallet/tokens/text/en.json';
import web3History from 'modules/web3-wallet/transfer/history/text/en.json';
import web3Transfer from 'modules/web3-wallet/transfer/text/en.json';
import web3WalletConnect from 'modules/web3-wallet/walletConnect/text/en.json';
import webPages from 'modules/webPages/text/en.json';
import auth from 'packages/auth/text/en.json';
import type { Texts } from 'packages/i18n';
import rewards from 'packages/rewards/text/en.json';
import username from 'packages/username/text/en.json';
import first from './first/en';

/**
 * The order of the spreads matters only where two files hold the same key: the later one wins
 * silently, so a key in both `coins` and `first` would show the text of `first`. `texts.test.ts`
 * guards against that. It finds each `text/en.json` on disk and fails when two folders claim one
 * key, or when a key of theirs is absent from this table. The spread is shallow, so keys must stay
 * flat, as in `area.name`: two files with a nested object under one name would not be merged, and
 * the later object would replace the earlier one whole.
 */
const texts: Texts = {
  ...security,
  ...identity,
  ...setting,
  ...requests,
  ...support,
  ...webPages,
  ...web3Browser,
  ...web3History,
  ...web3Dapps,
  ...web3WalletConnect,
  ...web3Home,
  ...web3Keys,
  ...web3Nfts,
  ...web3Parts,
  ...web3Screener,
  ...web3Swap,
  ...web3Token,
  ...web3Tokens,
  ...web3Transfer,
  ...referral,
  ...notification,
  ...proHome,
  ...proMarkets,
  ...proCore,
  ...futuresTrading,
  ...proShared,
  ...proTrade,
  ...proPortfolio,
  ...proWallet,
  ...coins,
  ...records,
  ...announcements,
  ...prices,
  ...homes,
  ...home,
  ...trade,
  ...market,
  ...history,
  ...taxReport,
  ...wallet,
  ...topup,
  ...eWallet,
  ...withdraw,
  ...bank,
  ...receive,
  ...recipient,
  ...send,
  ...sendReview,
  ...contacts,
  ...addressBook,
  ...ekyc,
  ...wizard,
  ...explore,
  ...futuresDemo,
  ...futuresGuard,
  ...futuresMargin,
  ...futuresHistory,
  ...futuresTab,
  ...futuresVerification,
  ...futuresWallet,
  ...inbox,
  ...earn,
  ...staking,
  ...dca,
  ...debug,
  ...web3WalletCore,
  ...sharedPages,
  ...auth,
  ...futures,
  ...first,
  ...rewards,
  ...username,
};

/**
 * The loaders read `.default`, so the table must stay the default export. Its keys are also the
 * measure for the tests: a key that the code passes to `t` as a plain string must have a text here
 * that isn't empty, and the Indonesian table may hold no key that this one lacks.
 */
export default texts;
