/*
 * Draws the wallet's home as two tabs under a common head, with a notice below them while a swap
 * approval is in progress. The authentication state decides what fills a tab: without a wallet
 * both show the same short text, with one they show the tokens or the NFTs. The open tab comes
 * from the route's params and from the customer's own choice, which are weighed against each other
 * at each render, without an effect.
 */
import { useRoute } from '@react-navigation/native';
import { HomeHeaderV2 } from 'modules/homes/public';
import { useAuthW3W, useW3WStore } from 'modules/web3-wallet/core/public';
import { FreshInView } from 'modules/web3-wallet/parts/public';
import { SwapApprovalNotice } from 'modules/web3-wallet/swap/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { lazy } from 'packages/navigation/lazy';
import { RetailQueryKeys, useGroupQuery } from 'packages/network';
import { Text } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useState } from 'react';
import { StateHeader } from './header/StateHeader';
import { W3WTokenList } from './tokens/W3WTokenList';

/**
 * The place in this list is the tab's number: 0 for the tokens, 1 for the NFTs, as the route's
 * `index` counts them. `renderScene` tells them apart by `key`, so a change of order or key has to
 * be made there and in `useAskedTab` too.
 */
const tabs = [
  { key: 'first', title: 'wallet.web3.token.tab' },
  { key: 'second', title: 'wallet.web3.nft.tab' },
];

const fresh = [
  RetailQueryKeys.WEB3WALLET_WALLET_TOKEN_LIST_QUERY_KEY,
  RetailQueryKeys.K_WEB3WALLET_TRANSACTION_HISTORY_PENDING_TOTAL_QUERY_KEY,
];

// Pictures and their pages load when somebody wants to see them.
const NFTs = lazy(async () => ({ default: (await import('modules/web3-wallet/nfts/public')).W3WNFTHomeList }));

/** The customer's own wallet: what it is worth, its tokens and its NFTs. */
export default function W3WHomeScreen() {
  const { isRefresh, refetchAll } = useGroupQuery();
  const { isW3WAuthenticated } = useAuthW3W();
  // Any value but undefined counts as an approval in progress, even null.
  const isSwapToFollow = useW3WStore(({ Swap }) => Swap.txSwapApprovalInProgress !== undefined);
  const [index, setIndex] = useAskedTab();
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} enableFocusAwareStatusBar>
      <FreshInView keys={fresh} />
      <HomeHeaderV2 mode={FeaturesSwitcherMode.W3W} />
      <TabsUnderHead
        head={<StateHeader />}
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={({ route }: { route: { key: string } }) => {
          // Asked before the tab's key, so that neither list is mounted without a wallet, and the
          // lazy NFT code isn't loaded for it.
          if (!isW3WAuthenticated) return <NothingYet />;
          return route.key === 'second' ? <NFTs /> : <W3WTokenList />;
        }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      />
      {isSwapToFollow && <SwapApprovalNotice />}
    </ScreenContainer>
  );
}

/** The tab that the page was opened for. Each navigation chooses once; from there on the customer does. */
function useAskedTab() {
  const params = useRoute().params as { index?: number } | undefined;
  // Undefined when the navigation named no tab. Otherwise only 1 opens the NFTs, and a text is
  // read as a number first: '1' gives 1, while 0, 7 or 'x' give 0.
  const asked = params?.index === undefined ? undefined : Number(Number(params.index) === 1);
  const [chosen, setChosen] = useState({ params, index: asked ?? 0 });
  // Params are compared by identity: a choice holds as long as the params it was made under. After
  // a swipe to tab 1, new params with index 0 show tab 0 at once, while new ones without an index
  // leave tab 1 open.
  const index = chosen.params === params ? chosen.index : (asked ?? chosen.index);
  return [index, (next: number) => setChosen({ params, index: next })] as const;
}

/** Without a wallet nobody can say what lies in it. */
function NothingYet() {
  const { t } = useTranslation();
  return (
    <Text variant="label14" color="inkTertiary" textAlign="center" px="xl" py="xxl">
      {t('web3.home.no_wallet.desc')}
    </Text>
  );
}
