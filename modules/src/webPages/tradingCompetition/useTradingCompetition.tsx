import { BottomSheetService } from 'packages/tessel-ui';
import { BottomSheetRegisterTradingCompetition } from './RegisterSheet';

const REGISTER_MESSAGE = 'registerButtonWithDeeplinkHrefClicked;';

/** Turns a page's links for joining a competition into messages to the app. Half a second lets the page finish. */
const pageScript = `
  setTimeout(() => {
    for (const link of document.querySelectorAll('a[href^="dovra://trading-competition/"]')) {
      link.addEventListener('click', (event) => {
        event.preventDefault();
        event.stopPropagation();
        window.ReactNativeWebView.postMessage('${REGISTER_MESSAGE}' + new URL(link.href).pathname);
      });
    }
  }, 500);
  true;
`;

/** "weekly-trading-cup2026" is the Weekly Trading Cup 2026. */
export const nameOf = (slug: string) =>
  (slug.match(/\p{Lu}?\p{Ll}+|\p{Lu}+(?!\p{Ll})|\d+/gu) ?? ['trading', 'competition'])
    .map((word) => word[0]!.toUpperCase() + word.slice(1))
    .join(' ');

function showRegisterBottomSheet(campaignId: string, slug: string) {
  const name = nameOf(slug);
  void BottomSheetService.show({
    title: name,
    renderContent: ({ close }) => (
      <BottomSheetRegisterTradingCompetition campaignId={campaignId} name={name} close={close} />
    ),
  });
}

function webviewMessageListener({ nativeEvent }: { nativeEvent: { data: string } }) {
  if (!nativeEvent.data.startsWith(REGISTER_MESSAGE)) return;
  const [campaignId = '', slug = ''] = nativeEvent.data.slice(REGISTER_MESSAGE.length).split('/').slice(-2);
  showRegisterBottomSheet(campaignId, slug);
}

/** Lets customers join a trading competition from the web page that announces it. */
export const useTradingCompetition = () => ({ pageScript, webviewMessageListener, showRegisterBottomSheet });
