import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { useCallback } from 'react';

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

/** "weekly-trading-cup" is the Weekly Trading Cup. */
const nameOf = (slug: string) =>
  slug.replace(/-/g, ' ').replace(/(^| )\S/g, (first) => first.toUpperCase()) || 'Trading Competition';

/** Lets customers join a trading competition from the web page that announces it. */
export function useTradingCompetition() {
  const { t } = useTranslation();

  const showRegisterBottomSheet = useCallback(
    (_campaignId: string, slug: string) =>
      void BottomSheetService.show({
        title: nameOf(slug),
        renderContent: ({ close }) => (
          <Box gap="xl" p="m">
            <Text variant="label14" color="inkSecondary">
              {t('campaign.registration.not_yet.desc')}
            </Text>
            <Button onPress={close}>{t('snackbar.general.button')}</Button>
          </Box>
        ),
      }),
    [t],
  );

  const webviewMessageListener = useCallback(
    ({ nativeEvent }: { nativeEvent: { data: string } }) => {
      if (!nativeEvent.data.startsWith(REGISTER_MESSAGE)) return;
      const [campaignId = '', slug = ''] = nativeEvent.data.slice(REGISTER_MESSAGE.length).split('/').slice(-2);
      showRegisterBottomSheet(campaignId, slug);
    },
    [showRegisterBottomSheet],
  );

  return { pageScript, webviewMessageListener, showRegisterBottomSheet };
}
