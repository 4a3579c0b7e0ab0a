/*
 * Joins the Indonesian JSON files of the same folders as `./en` into the table that `loadTexts`
 * gives for the language `id` and for no other. A new folder has to be added to both modules:
 * joined in English only, its keys would fail the test that looks for an Indonesian text for each
 * English one. No English text is mixed in here, so a key that is missing from these files is
 * missing from the table. The module is loaded only when asked for, so a customer who reads
 * English needn't have it evaluated.
 */
import announcements from 'modules/announcements/text/id.json';
import coins from 'modules/coins/text/id.json';
import contacts from 'modules/contacts/text/id.json';
import dca from 'modules/dca/text/id.json';
import debug from 'modules/debug/text/id.json';
import earn from 'modules/earn/text/id.json';
import futuresDemo from 'modules/futures/demo/text/id.json';
import futuresGuard from 'modules/futures/guard/text/id.json';
import futuresHistory from 'modules/futures/history/text/id.json';
import futuresMargin from 'modules/futures/margin/text/id.json';
import futuresTab from 'modules/futures/tab/text/id.json';
import futures from 'modules/futures/text/id.json';
import futuresTrading from 'modules/futures/trading/text/id.json';
import futuresVerification from 'modules/futures/verification/text/id.json';
import futuresWallet from 'modules/futures/wallet/text/id.json';
import explore from 'modules/home/explore/text/id.json';
import inbox from 'modules/home/inbox/text/id.json';
import home from 'modules/home/text/id.json';
import homes from 'modules/homes/text/id.json';
import ekyc from 'modules/identity/ekyc/text/id.json';
import identity from 'modules/identity/text/id.json';
import wizard from 'modules/identity/wizard/text/id.json';
import market from 'modules/market/text/id.json';
import notification from 'modules/notification/text/id.json';
import prices from 'modules/prices/text/id.json';
import proCore from 'modules/pro/core/text/id.json';
import proHome from 'modules/pro/home/text/id.json';
import proMarkets from 'modules/pro/markets/text/id.json';
import proPortfolio from 'modules/pro/portfolio/text/id.json';
import proShared from 'modules/pro/shared/text/id.json';
import proTrade from 'modules/pro/trade/text/id.json';
import proWallet from 'modules/pro/wallet/text/id.json';
import records from 'modules/records/text/id.json';
import referral from 'modules/referral/text/id.json';
import security from 'modules/security/text/id.json';
import sharedPages from 'modules/shared/pages/text/id.json';
import staking from 'modules/staking/text/id.json';
import trade from 'modules/trade/text/id.json';
import addressBook from 'modules/transaction/addressBook/text/id.json';
import history from 'modules/transaction/history/text/id.json';
import receive from 'modules/transaction/receive/text/id.json';
import recipient from 'modules/transaction/send/recipient/text/id.json';
import sendReview from 'modules/transaction/send/review/text/id.json';
import send from 'modules/transaction/send/text/id.json';
import taxReport from 'modules/transaction/taxReport/text/id.json';
import eWallet from 'modules/transaction/topup/eWallet/text/id.json';
import topup from 'modules/transaction/topup/text/id.json';
import withdraw from 'modules/transaction/withdraw/text/id.json';
import bank from 'modules/user/bank/text/id.json';
import requests from 'modules/user/setting/requests/text/id.json';
import setting from 'modules/user/setting/text/id.json';
import support from 'modules/user/support/text/id.json';
import wallet from 'modules/wallet/text/id.json';
import web3Browser from 'modules/web3-wallet/browser/text/id.json';
import web3WalletCore from 'modules/web3-wallet/core/text/id.json';
import web3Dapps from 'modules/web3-wallet/dapps/text/id.json';
import web3Home from 'modules/web3-wallet/home/text/id.json';
import web3Keys from 'modules/web3-wallet/keys/text/id.json';
import web3Nfts from 'modules/web3-wallet/nfts/text/id.json';
import web3Parts from 'modules/web3-wallet/parts/text/id.json';
import web3Screener from 'modules/web3-wallet/screener/text/id.json';
import web3Swap from 'modules/web3-wallet/swap/text/id.json';
import web3Token from 'modules/web3-wallet/token/text/id.json';
import web3Tokens from 'modules/web3-wallet/tokens/text/id.json';
import web3History from 'modules/web3-wallet/transfer/history/text/id.json';
import web3Transfer from 'modules/web3-wallet/transfer/text/id.json';
import web3WalletConnect from 'modules/web3-wallet/walletConnect/text/id.json';
import webPages from 'modules/webPages/text/id.json';
import auth from 'packages/auth/text/id.json';
import type { Texts } from 'packages/i18n';
import rewards from 'packages/rewards/text/id.json';
import username from 'packages/username/text/id.json';
import first from './first/id';

/**
 * `texts.test.ts` compares this table with the English one. A key fails when its text is absent or
 * empty here, or when its slots, such as `{{name}}` or `<b>`, differ. Slots are compared as sorted
 * sets, so a translation may reorder or repeat them: `{{amount}} ke {{name}}` matches `{{name}}:
 * {{amount}}`, while leaving out `{{name}}` fails. English keys that end in `_plural` may be
 * absent here. The check for two folders claiming one key reads the English files, so keep each
 * Indonesian text in the folder of its English twin; on a double key the later spread wins.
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
 * Holds the texts of `./first/id` too. In the browser those come in a smaller import of their own,
 * and this table repeats them, so nothing a newcomer already reads is lacking once the full table
 * is there.
 */
export default texts;
