import debug from 'modules/debug/text/en.json';
import home from 'modules/home/text/en.json';
import market from 'modules/market/text/en.json';
import notification from 'modules/notification/text/en.json';
import proShared from 'modules/pro/shared/text/en.json';
import referral from 'modules/referral/text/en.json';
import security from 'modules/security/text/en.json';
import states from 'modules/shared/states/text/en.json';
import shared from 'modules/shared/text/en.json';
import trade from 'modules/trade/text/en.json';
import history from 'modules/transaction/history/text/en.json';
import kyc from 'modules/user/kyc/text/en.json';
import requests from 'modules/user/setting/requests/text/en.json';
import setting from 'modules/user/setting/text/en.json';
import support from 'modules/user/support/text/en.json';
import wallet from 'modules/wallet/text/en.json';
import webPages from 'modules/webPages/text/en.json';
import components from 'packages/components/text/en.json';
import type { Texts } from 'packages/i18n';
import network from 'packages/network/text/en.json';
import tesselUI from 'packages/tessel-ui/text/en.json';
import username from 'packages/username/text/en.json';
import utils from 'packages/utils/text/en.json';
import shell from '../text/en.json';

const texts: Texts = {
  ...security,
  ...kyc,
  ...setting,
  ...requests,
  ...support,
  ...webPages,
  ...referral,
  ...notification,
  ...proShared,
  ...shared,
  ...states,
  ...home,
  ...trade,
  ...market,
  ...history,
  ...wallet,
  ...debug,
  ...shell,
  ...components,
  ...network,
  ...tesselUI,
  ...username,
  ...utils,
};

export default texts;
