/*
 * Lays a notice over the whole tab body, reports the failed site when it appears, and leaves
 * loading again and going back to its parent.
 */
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { RoadblockPicture } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { appendPrefixHttps, getUrlHost } from '../addresses';
import { K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_FAILED_TO_OPEN_SITE } from '../events';

type Props = { id: string; onBack: () => void; onRefresh: () => void };

/** Covers a page that did not load. */
export function PageNotReached({ id, onBack, onRefresh }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const report = useEffectEvent(() => {
    // Read at the moment of the report, so the event names the address that the tab holds then. A
    // tab that is gone or has no address gives an empty url.
    const { uri } = useW3WStore.getState().W3WBrowser.getTab(id) ?? {};
    const url = (uri && getUrlHost(appendPrefixHttps(uri))) || '';
    logEvent(K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_FAILED_TO_OPEN_SITE, { url });
  });
  // Runs on mount. A reload takes the notice away first, so a second failure is reported again;
  // where the address can't load at all, the notice stays and a reload adds no report.
  useEffect(() => report(), []);
  return (
    <Box style={StyleSheet.absoluteFill} bg="canvasPrimary" alignItems="center" justifyContent="center" px="xl">
      <RoadblockPicture />
      <Text variant="h3" textAlign="center" mt="m" accessibilityRole="header">
        {t('web3.browser.cant_reach.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="l">
        {t('web3.browser.cant_reach.desc')}
      </Text>
      <Box alignSelf="stretch" gap="xs">
        <Button variant="secondary" onPress={onRefresh}>
          {t('web3.browser.cant_reach.cta1')}
        </Button>
        <Button variant="tertiary" onPress={onBack}>
          {t('web3.browser.cant_reach.cta2')}
        </Button>
      </Box>
    </Box>
  );
}
