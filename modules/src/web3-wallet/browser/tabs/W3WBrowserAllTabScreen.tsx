/*
 * Shows the tabs from the store as tiles, with buttons to close them all, to add one or to return.
 * Choosing a tile, adding a tab and closing all of them change the store first and then leave the
 * screen, while closing a single tile stays here. The limit governs only the adding of a tab. The
 * tiles get their data from the screen but look up the page titles on their own.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { ScreenContainer } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Add, Close, Globe } from 'packages/icons';
import {
  BottomSheetService,
  Box,
  Button,
  Image,
  SnackbarService,
  Text,
  TouchableOpacity,
  useTheme,
} from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { tellLimit, useBrowserLimit } from '../settings';
import { getTitle } from '../sites/siteInfo';
import { K_W3W_TAB_HEIGHT, useTabWidth } from './tile';

/** All tabs of the browser at a glance. */
export default function W3WBrowserAllTabScreen() {
  const { t } = useCommonProps();
  const { colors } = useTheme();
  const goBack = useGoBackOrHome();
  // Subscribes to the whole browser part of the store. The tiles take only actions from there and
  // get their data as props.
  const { tabs, tabsCount, newTab, closeAllTabs } = useW3WStore(({ W3WBrowser }) => W3WBrowser);
  const limit = useBrowserLimit('max_number_of_tabs');
  // Strictly below the limit: with a limit of 10, nine tabs leave room for one more and ten leave
  // none. The button then turns pale but still takes presses, which end in the notice.
  const hasRoom = tabsCount < limit;

  const open = () => {
    if (!hasRoom) return tellLimit(t('web3.browser.max_tabs_reached.snackbar'));
    newTab();
    goBack();
  };
  const closeAll = () => {
    closeAllTabs();
    goBack();
    // `tabsCount` comes from the render that made this function, so after closing three tabs the
    // message still says three, whatever the store holds by now.
    SnackbarService.show({
      type: 'dark',
      description: t('web3.browser.close_all.success.snackbar', { value: tabsCount, count: tabsCount }),
    });
  };
  const askToCloseAll = () =>
    BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage title={t('web3.browser.close.bottom_sheet.title', { value: tabsCount, count: tabsCount })}>
          <Button
            onPress={() => {
              // The sheet goes first, so it isn't left standing over the screen that `goBack`
              // leads to.
              close();
              closeAll();
            }}
          >
            {t('web3.browser.close.bottom_sheet.cta1')}
          </Button>
          <Button variant="tertiary" onPress={close}>
            {t('web3.browser.close.bottom_sheet.cta2')}
          </Button>
        </SheetMessage>
      ),
    });

  // The tiles come in the order in which `tabs` yields them. Their keys tie each tile's state to
  // its tab, so closing one doesn't pass its title on to a neighbour.
  return (
    <ScreenContainer>
      <Box height={56} alignItems="center" justifyContent="center">
        <Text variant="label16" fontFamily="Inter-SemiBold" accessibilityRole="header">
          {t('web3.browser.tab.header')}
        </Text>
      </Box>
      <StyledScrollView
        contentContainerStyle={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          gap: 16,
          paddingHorizontal: 16,
          paddingBottom: 16,
        }}
      >
        {[...tabs.values()].map(({ key, uri, imageUrl }) => (
          <Tile key={key} id={key} uri={uri} imageUrl={imageUrl} onChoose={goBack} />
        ))}
      </StyledScrollView>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="xs"
        px="m"
        py="xs"
        borderTopWidth={0.5}
        borderColor="outline"
      >
        <Button variant="text-button" textColor="dangerPrimary" onPress={() => void askToCloseAll()}>
          {t('web3.browser.close_all.cta')}
        </Button>
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          gap="xxxs"
          minHeight={44}
          px="m"
          bg="productPrimary"
          borderRadius="s"
          opacity={hasRoom ? 1 : 0.4}
          onPress={open}
          testID="btn-new-tab"
        >
          <Add width={20} height={20} color={colors.staticLight} />
          <Text variant="label14" fontFamily="Inter-SemiBold" color="staticLight">
            {t('web3.browser.new.cta')}
          </Text>
        </TouchableOpacity>
        <Button variant="text-button" onPress={goBack}>
          {t('web3.browser.done.cta')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

/**
 * `uri` is null for a tab on the start page, and `imageUrl` is undefined as long as no picture has
 * been stored for the tab; the tile then shows a globe.
 */
type TileProps = { id: string; uri: string | null; imageUrl: string | undefined; onChoose: () => void };

/** A tab, with its page as the customer has left it. */
function Tile({ id, uri, imageUrl, onChoose }: TileProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { switchActiveTab, closeTab } = useW3WStore.getState().W3WBrowser;
  const width = useTabWidth();
  const title = useTitle(uri);
  // The address stands in while the title is being read, and for good if the page has none. A tab
  // without an address takes the name of the home page.
  const name = title || uri || t('home.navigation.home');
  // The closing button lies beside the large touchable and not within it, so a press on it closes
  // the tab without also choosing it.
  return (
    <Box width={width}>
      <TouchableOpacity
        onPress={() => {
          // The tab becomes the active one before the screen is left, so the choice is already in
          // the store when the browser shows again.
          switchActiveTab(id);
          onChoose();
        }}
        accessibilityLabel={name}
        testID={`btn-tab-${id}`}
      >
        <Box
          height={K_W3W_TAB_HEIGHT}
          alignItems="center"
          justifyContent="center"
          overflow="hidden"
          bg="canvasSecondary"
          borderWidth={1}
          borderColor="outline"
          borderRadius="s"
        >
          {imageUrl ? (
            <Image source={imageUrl} width={width} height={K_W3W_TAB_HEIGHT} contentFit="cover" />
          ) : (
            <Globe width={32} height={32} color={colors.inkTertiary} />
          )}
        </Box>
        <Text variant="label12" numberOfLines={1} mt="xxs">
          {name}
        </Text>
      </TouchableOpacity>
      <Box position="absolute" top={4} right={4}>
        <TouchableOpacity
          width={28}
          height={28}
          hitSlop={8}
          alignItems="center"
          justifyContent="center"
          borderRadius="full"
          bg="canvasPrimary"
          onPress={() => closeTab(id)}
          accessibilityLabel={t('web3.browser.close_tab.label', { name })}
        >
          <Close width={14} height={14} color={colors.inkPrimary} />
        </TouchableOpacity>
      </Box>
    </Box>
  );
}

/** What the page of a tab calls itself, as soon as it is known. */
function useTitle(uri: string | null): string | undefined {
  // The title is kept together with the address it was read for. When `uri` changes, the
  // comparison at the end gives undefined until the new title is there, so a tile doesn't show the
  // name of the page before.
  const [found, setFound] = useState<{ uri: string | null; title: string }>();
  useEffect(() => {
    let isOver = false;
    void getTitle(uri).then((title) => {
      // An empty title, which `getTitle` gives for a page that can't be read, is not kept, and the
      // tile stays with the address.
      if (!isOver && title) setFound({ uri, title });
    });
    // Turns away the answer of a read that is still under way when the address changes or the tile
    // goes. The read itself is not stopped.
    return () => {
      isOver = true;
    };
  }, [uri]);
  return found?.uri === uri ? found.title : undefined;
}
