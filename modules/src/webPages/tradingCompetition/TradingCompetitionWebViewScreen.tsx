import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { activeEnvironmentConfig } from 'packages/config';
import { K_LINK_WEB } from 'packages/config/constants';
import { wholeAddress } from 'packages/platform/addresses';
import { Box, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { WebPage } from '../WebPage';
import { nameOf, useTradingCompetition } from './useTradingCompetition';

const NOT_FOUND = 'registerButtonNotFound';

/** Looks for the page's own button. The first kind gives way to the app's. */
const probe = `
  setTimeout(() => {
    const button = document.querySelector('#register-button, #register-button-2');
    if (button?.id === 'register-button') button.style.display = 'none';
    window.ReactNativeWebView.postMessage(button ? 'registerButtonFound' : '${NOT_FOUND}');
  }, 500);
  true;
`;

/** The page that announces a competition, and the app's button for joining it. */
export default function TradingCompetitionWebViewScreen() {
  const { route, t } = useCommonProps<'TradingCompetitionWebViewScreen'>();
  const { campaignId, dovraBlogSlug = '', host } = route.params;
  const { showRegisterBottomSheet } = useTradingCompetition();
  // A browser runs no script in the page: there the button stays.
  const [isOpen, setIsOpen] = useState(true);
  const site = (!activeEnvironmentConfig.IS_PRODUCTION && host) || K_LINK_WEB;
  const address = wholeAddress(`${site}/blog/${encodeURIComponent(dovraBlogSlug)}`);
  return (
    <>
      <WebPage
        key={address}
        link={address}
        title={nameOf(dovraBlogSlug)}
        script={probe}
        loadsOnReturn
        onMessage={(message) => setIsOpen(message !== NOT_FOUND)}
      />
      {isOpen && (
        <Box p="m" bg="canvasPrimary" borderTopWidth={0.5} borderColor="canvasOutline">
          <Button onPress={() => showRegisterBottomSheet(campaignId, dovraBlogSlug)}>
            {t('campaign.register_now.cta')}
          </Button>
        </Box>
      )}
    </>
  );
}
