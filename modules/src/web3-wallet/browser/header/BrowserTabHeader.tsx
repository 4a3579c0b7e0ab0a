/*
 * Puts the navigation buttons, the address, the tab count and the page's actions in one row, and
 * opens the search over it. What it shows comes from the store by the tab's key, while loading,
 * going back and going forward are left to the parent's callbacks. Both ways out of the search, an
 * address or words, end in onOpenUrl, the words as the address of a search page.
 */
import { K_W3W_EVENT_NAMES, useW3WStore, w3wEventBus } from 'modules/web3-wallet/core/public';
import { SEARCH_ENGINE_URL } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { ChevronLeft, ChevronRight } from 'packages/icons';
import { wholeAddress } from 'packages/platform/addresses';
import { Box, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { appendPrefixHttps } from '../addresses';
import { BrowserSearchModal } from '../search/BrowserSearchModal';
import { AddressButton } from './AddressButton';
import { BrowserActionButton } from './BrowserActionButton';

type Props = {
  /** The tab's key. */
  id: string;
  onBack: () => void;
  onForward: () => void;
  onRefresh: () => void;
  onOpenUrl: (address: string) => void;
  onTabButtonPress: () => void;
  /** How much of the page has loaded, in per cent. */
  progress: SharedValue<number>;
};

/** The address of a tab's page, and what can be done with it. */
export function BrowserTabHeader({ id, onBack, onForward, onRefresh, onOpenUrl, onTabButtonPress, progress }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A key that the store does not know gives no address, just as a tab without a page does.
  const uri = useW3WStore(({ W3WBrowser }) => W3WBrowser.tabs.get(id)?.uri);
  const canGoForward = useW3WStore(({ W3WBrowser }) => W3WBrowser.tabs.get(id)?.canGoForward ?? false);
  const count = useW3WStore(({ W3WBrowser }) => W3WBrowser.tabsCount);
  const [isSearching, setIsSearching] = useState(false);
  // Without an address the back, forward and action buttons are left out, the row gets padding on
  // its left, and the search starts with an empty field.
  const address = uri ? appendPrefixHttps(uri) : undefined;
  // The words are encoded so that they stay one parameter: "a&b c" becomes "a%26b%20c", where a
  // bare & would begin the next one.
  const search = (words: string) =>
    onOpenUrl(wholeAddress(`${SEARCH_ENGINE_URL}/search?q=${encodeURIComponent(words)}`));
  // Wraps what the search hands over so that the modal is told to close before the page is opened.
  // Both onOpen and onSearch need this, as the modal's visibility lives here.
  const finish = (open: (text: string) => void) => (text: string) => {
    setIsSearching(false);
    open(text);
  };
  return (
    <Box flexDirection="row" alignItems="center" height={56} pl={address ? 'none' : 'm'} pr="xxxs" bg="canvasPrimary">
      {address && (
        <>
          <IconButton onPress={onBack} accessibilityLabel={t('web3.browser.back.label')} testID="btn-back">
            <ChevronLeft color={colors.inkPrimary} />
          </IconButton>
          <IconButton
            onPress={onForward}
            disabled={!canGoForward}
            opacity={canGoForward ? 1 : 0.4}
            accessibilityLabel={t('web3.browser.forward.label')}
            testID="btn-forward"
          >
            <ChevronRight color={colors.inkPrimary} />
          </IconButton>
        </>
      )}
      <AddressButton uri={address} progress={progress} onPress={() => setIsSearching(true)} />
      <TouchableOpacity
        width={44}
        height={44}
        alignItems="center"
        justifyContent="center"
        onPress={() => {
          // The parent hears of the press before the event that asks for the tab selection is
          // sent, so it can still act on the tab as it stands.
          onTabButtonPress();
          w3wEventBus.next({ name: K_W3W_EVENT_NAMES.SHOW_TAB_SELECTION });
        }}
        accessibilityLabel={t('web3.browser.tabs.label', { value: count })}
        testID="btn-open-tabs"
      >
        <Box
          width={24}
          height={24}
          alignItems="center"
          justifyContent="center"
          borderWidth={2}
          borderColor="inkPrimary"
          borderRadius="xxs"
        >
          <Text variant="label12" fontFamily="Inter-SemiBold" maxFontSizeMultiplier={1}>
            {count}
          </Text>
        </Box>
      </TouchableOpacity>
      {address && <BrowserActionButton address={address} onRefresh={onRefresh} />}
      <BrowserSearchModal
        isVisible={isSearching}
        lastUri={address}
        onClose={() => setIsSearching(false)}
        onOpen={finish(onOpenUrl)}
        onSearch={finish(search)}
      />
    </Box>
  );
}
