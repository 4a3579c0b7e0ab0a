/*
 * Shows the in-app browser, or what stands in its place: an introduction until the customer is
 * approved, a spinner while the setting is unknown, and a notice when it is off. The tabs live in
 * a shared store, from which the screen mounts the pages and repairs a missing or unchosen tab.
 * Back presses leave as events on a shared bus, and a request for the list of tabs arrives there.
 */
import { useAuthKYCW3W } from 'modules/identity/public';
import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { K_W3W_EVENT_NAMES, useW3WStore, w3wEventBus } from 'modules/web3-wallet/core/public';
import { Newcomer } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useBackKey } from 'packages/platform/backKey';
import { Box, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  K_TRACKING_DOVRA_WEB3_END_PAGE_VIEW_WEB3_IN_APP_BROWSER_TAB,
  K_TRACKING_DOVRA_WEB3_PAGE_VIEW_WEB3_IN_APP_BROWSER_TAB,
  K_TRACKING_DOVRA_WEB3_VIEW_BROWSER_PAGE,
} from './events';
import { StarsPicture } from './pictures';
import { useIsInAppBrowserEnabled } from './settings';
import { BrowserTab } from './tabs/BrowserTab';
import { useOpenLink } from './useOpenLink';
import { useTrackDaily } from './useTrackDaily';

/** A browser for dapps, with tabs that the customer finds again the next time. */
export default function W3WBrowserScreen() {
  const { isAuthKYCApproved } = useAuthKYCW3W();
  const isEnabled = useIsInAppBrowserEnabled();
  // These hooks stand before the choice of what to show, so they run for a newcomer and while the
  // setting is loading, too.
  useOpenLink();
  useLeaveByTab();
  useFollowView();
  useTrackDaily(K_TRACKING_DOVRA_WEB3_VIEW_BROWSER_PAGE, 'openBrowserScreen');
  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      {!isAuthKYCApproved ? (
        <Newcomer />
      ) : isEnabled ? (
        <Tabs />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center" px="xl">
          {isEnabled === undefined ? <LoadingCircle /> : <NotAvailable />}
        </Box>
      )}
    </ScreenContainer>
  );
}

/** The pages of all tabs that were in view since the app has started; others load when they are chosen. */
function Tabs() {
  // Joined to one string, because a fresh array would differ at each store update and draw the
  // tabs again for nothing.
  const keys = useW3WStore(({ W3WBrowser }) => [...W3WBrowser.tabs.keys()].join());
  const active = useW3WStore(({ W3WBrowser }) => W3WBrowser.activeTab?.key);
  const [seen, setSeen] = useState<string[]>([]);
  // Setting state while rendering makes React start over before it draws the children, so a chosen
  // tab appears at once; the check ends the repetition. With tabs a, b, c and b active, only b is
  // mounted. Choosing c mounts c and keeps b's page alive out of view. Closed tabs may stay in
  // this list, as the pages are drawn from the store's keys.
  if (active && !seen.includes(active)) setSeen([...seen, active]);
  // Keeps the rule that there is a tab and that one is active. Without any it opens one, and with
  // none active it picks the last. Either change comes back through the store and runs this again,
  // until both hold.
  useEffect(() => {
    const { newTab, switchActiveTab } = useW3WStore.getState().W3WBrowser;
    if (!keys) newTab();
    else if (!active) switchActiveTab(keys.split(',').at(-1)!);
  }, [keys, active]);
  return (
    <Box flex={1}>
      {keys
        .split(',')
        .filter((key) => seen.includes(key))
        .map((key) => (
          <BrowserTab key={key} id={key} isInView={key === active} />
        ))}
    </Box>
  );
}

function NotAvailable() {
  const { t } = useTranslation();
  return (
    <>
      <StarsPicture />
      <Text variant="h3" textAlign="center" mt="m" accessibilityRole="header">
        {t('web3.browser_not_available.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
        {t('web3.browser_not_available.desc')}
      </Text>
    </>
  );
}

/** Android's back key goes back in the page of the tab in view, as long as there is one. */
function useLeaveByTab() {
  useBackKey(() => {
    // Read at the moment of the press, not at render, so the event names the tab that is active
    // now. A tab without an address returns false and leaves the key to whoever handles it next.
    const { activeTab } = useW3WStore.getState().W3WBrowser;
    if (!activeTab?.uri) return false;
    w3wEventBus.next({ name: K_W3W_EVENT_NAMES.WEB3_BROWSER_BACK, params: { activeTabId: activeTab.key } });
    return true;
  });
}

/** What goes on only while the customer looks at the browser. */
function useFollowView() {
  const { logEvent } = useTracking();
  const isInView = useIsActiveFocused();
  // Keeps logEvent out of the effect's dependencies. Otherwise a new function from the tracking
  // hook would end and restart the page view while the customer is still looking.
  const report = useEffectEvent((event: string) => logEvent(event));
  useEffect(() => {
    if (!isInView) return;
    report(K_TRACKING_DOVRA_WEB3_PAGE_VIEW_WEB3_IN_APP_BROWSER_TAB);
    const wishes = w3wEventBus.subscribe(({ name }) => {
      if (name === K_W3W_EVENT_NAMES.SHOW_TAB_SELECTION) void navigationService.navigate('W3WBrowserAllTabScreen');
    });
    // Runs when the screen loses focus and when it unmounts, so each reported start gets its end.
    return () => {
      wishes.unsubscribe();
      report(K_TRACKING_DOVRA_WEB3_END_PAGE_VIEW_WEB3_IN_APP_BROWSER_TAB);
    };
  }, [isInView]);
}
