/*
 * Joins the head of a tab with its content: a page while the store holds an address for the tab,
 * the start page otherwise. The head, the content and the back event from the bus share the
 * handlers here, which either drive the web view through the `page` ref or rewrite the tab in the
 * store. `hasFailed` decides whether the next address goes to the present web view or to a new
 * one.
 */
import { K_W3W_EVENT_NAMES, useW3WStore, w3wEventBus } from 'modules/web3-wallet/core/public';
import { TabPane } from 'packages/platform/embeddedPage/TabWebView';
import type { TabWebViewHandle } from 'packages/platform/embeddedPage/types';
import { takeThumbnail } from 'packages/platform/viewPicture';
import { Box } from 'packages/tessel-ui';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { appendPrefixHttps } from '../addresses';
import { K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_VISIT_SITE } from '../events';
import { BrowserTabHeader } from '../header/BrowserTabHeader';
import { StartPage } from '../start/StartPage';
import { useTrackDaily } from '../useTrackDaily';
import { BrowserPage } from './BrowserPage';
import { K_W3W_TAB_HEIGHT } from './tile';

type Props = { id: string; isInView: boolean };

/** A tab of the browser: its head, and below that a page or, without one, the start page. */
export const BrowserTab = memo(function BrowserTab({ id, isInView }: Props) {
  // Reduced to a boolean, so moving between addresses doesn't render the tab, while going to or
  // from the start page does.
  const hasPage = useW3WStore(({ W3WBrowser }) => Boolean(W3WBrowser.tabs.get(id)?.uri));
  const { getTab, updateTab } = useW3WStore.getState().W3WBrowser;
  const page = useRef<TabWebViewHandle>(null);
  const body = useRef<View>(null);
  const size = useRef({ width: 0, height: 0 });
  const progress = useSharedValue(0);
  const [hasFailed, setHasFailed] = useState(false);
  // Serves as the page's key: raising it drops the old web view and mounts a new one.
  const [visit, setVisit] = useState(0);
  useTrackDaily(K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_VISIT_SITE, 'openUrl', hasPage);

  const goBack = () => {
    setHasFailed(false);
    // The web view steps back as long as it has a history. After that, the tab gives up its
    // address, which brings in the start page.
    if (getTab(id)?.canGoBack) return page.current?.goBack();
    progress.set(0);
    updateTab(id, { uri: null });
  };
  const reload = () => {
    // Cleared first, so the notice makes way for the page while it loads again; another failure
    // sets it anew.
    setHasFailed(false);
    page.current?.reload();
  };
  const open = (text: string) => {
    const address = appendPrefixHttps(text);
    setHasFailed(false);
    // The tab's address changes once the new page has come: the page in view may refuse to be left.
    if (hasPage && !hasFailed) return page.current?.open(address);
    // A page that never loaded can't be told to go on: a new one takes its place.
    setVisit((last) => last + 1);
    // The new page reads its address from here when it mounts, and it begins without a history.
    updateTab(id, { uri: address, canGoBack: false, canGoForward: false });
  };
  const takePicture = async () => {
    const { width, height } = size.current;
    // Before the first layout the height is 0, and the division below would give no usable width.
    if (!height) return;
    // Scaled to the fixed height with the proportions kept: a body of 400 by 800 gives a width of
    // half that height.
    const small = { width: Math.round((width * K_W3W_TAB_HEIGHT) / height), height: K_W3W_TAB_HEIGHT };
    const imageUrl = await takeThumbnail(body, small).catch(() => undefined);
    // A picture that fails leaves the tab with the one it had.
    if (imageUrl) updateTab(id, { imageUrl });
  };

  const followKey = useEffectEvent(goBack);
  useEffect(() => {
    const keys = w3wEventBus.subscribe((event) => {
      // Each mounted tab hears this event, so the id has to match or several would go back at
      // once.
      if (event.name === K_W3W_EVENT_NAMES.WEB3_BROWSER_BACK && event.params.activeTabId === id) followKey();
    });
    return keys.unsubscribe;
  }, [id]);

  return (
    <TabPane isInView={isInView}>
      <BrowserTabHeader
        onBack={goBack}
        onForward={() => page.current?.goForward()}
        onRefresh={reload}
        onOpenUrl={open}
        onTabButtonPress={() => void takePicture()}
        progress={progress}
        id={id}
      />
      <Box
        ref={body}
        collapsable={false}
        flex={1}
        bg="canvasPrimary"
        onLayout={({ nativeEvent }) => {
          size.current = nativeEvent.layout;
        }}
      >
        {hasPage ? (
          <BrowserPage
            key={visit}
            page={page}
            id={id}
            isInView={isInView}
            progress={progress}
            hasFailed={hasFailed}
            onFailed={() => setHasFailed(true)}
            onBack={goBack}
            onRefresh={reload}
          />
        ) : (
          <StartPage onItemPress={open} />
        )}
      </Box>
    </TabPane>
  );
});
