import { openWebViewScreen } from 'packages/components/links';
import { K_LINK_WEB } from 'packages/config/constants';
import i18n from 'packages/i18n';

/** What our help pages say about the authenticator app. */
export const openGauthHelp = () =>
  void openWebViewScreen(`${K_LINK_WEB}${i18n.language === 'en' ? '/en' : ''}/faq/search?q=google%20authenticator`);
