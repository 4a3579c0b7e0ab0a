/*
 * Shows the trade page of a futures market, or a substitute when the feature is off. The feeds are
 * mounted beside the drawn page and not inside it, so they go on while the page is out of view.
 * `Market` holds the state that the header and the menu need, and the scrolling sections report
 * back to it how far the page has moved.
 */
import { useIsFocused } from '@react-navigation/native';
import { PerpsFeatureControl, useProGroupQuery } from 'modules/pro/core/live/public';
import { K_STORAGE_PERPS_MARKET_DETAIL_LAST_OPEN_KEY } from 'modules/pro/core/public';
import { FigureRowLoader, MarketBody, useOrderbookFeed, useTradesFeed } from 'modules/pro/trade/page/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { LongPage } from 'packages/platform/longLists/LongPage';
import { DrawnInView } from 'packages/platform/rest';
import { useFirstViewOfDay } from 'packages/tracking/useFirstViewOfDay';
import { memo, useCallback, useMemo, useState } from 'react';
import { usePerpsMarket } from '../market/usePerpsMarket';
import { NoPerpsTrading } from './NoPerpsTrading';
import { PerpsInfoSection } from './PerpsInfoSection';
import { PerpsMarketHeader } from './PerpsMarketHeader';
import { PerpsMarketPrice } from './PerpsMarketPrice';
import { PerpsMenu } from './PerpsMenu';
import { PerpsOrderSection } from './PerpsOrderSection';

const FIRST_VIEW_OF_DAY = 'First Day Open: Dovra Pro Futures Market Detail Page';

/** A futures market. It goes on listening while another tab is in front, and is drawn only when it is seen. */
export default function PerpsTradeScreen() {
  const { params } = useCommonProps<'PerpsTradeScreen'>().route;
  const { symbol, status } = usePerpsMarket(params?.symbol);
  useFirstViewOfDay(FIRST_VIEW_OF_DAY, K_STORAGE_PERPS_MARKET_DETAIL_LAST_OPEN_KEY);
  // An unknown status starts no feeds; they wait until it is known and not `OFF`. Moving them into
  // `DrawnInView` would tie them to whether the screen is in focus.
  return (
    <>
      {status && status !== FeatureFlagStatus.OFF && <PerpsTradeFeeds symbol={symbol} />}
      <DrawnInView isInView={useIsFocused()}>
        <ScreenContainer safeAreaBottom={false}>
          <PerpsFeatureControl loading={<FigureRowLoader />}>
            {status === FeatureFlagStatus.OFF ? (
              <NoPerpsTrading symbol={symbol} />
            ) : (
              <Market symbol={symbol} type={params?.type} />
            )}
          </PerpsFeatureControl>
        </ScreenContainer>
      </DrawnInView>
    </>
  );
}

/** Draws nothing. */
function PerpsTradeFeeds({ symbol }: { symbol: string }) {
  // The feeds live in a component of their own because hooks can't be called conditionally, while
  // mounting can depend on the status.
  useOrderbookFeed(symbol);
  useTradesFeed(symbol);
  return null;
}

type Wish = { symbol: string; type?: string };

const Market = memo(function Market({ symbol, type }: Wish) {
  // Keeps one object for the same symbol and type, so that scrolling or opening the menu doesn't
  // hand `MarketBody` a new wish.
  const wish = useMemo(() => ({ symbol, type }), [symbol, type]);
  const [isScrolled, setIsScrolled] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const openMenu = useCallback(() => setIsMenuOpen(true), []);
  // The header and menu follow the wished symbol at once, while the sections use the one that
  // `MarketBody` hands back. Their key mounts them anew for another symbol, so a held scroll
  // doesn't outlast its market.
  return (
    <>
      <PerpsMarketHeader symbol={symbol} isScrolled={isScrolled} openMenu={openMenu} />
      <PerpsMenu isOpen={isMenuOpen} close={() => setIsMenuOpen(false)} symbol={symbol} />
      <MarketBody of={wish}>
        {(drawn) => <Sections key={drawn.symbol} {...drawn} onScrolled={setIsScrolled} />}
      </MarketBody>
    </>
  );
});

/** The price has left the page by then. */
const PRICE_HEIGHT = 40;
/**
 * Passed to the page as its bottom offset, to keep the buttons in sight while typing.
 */
const TOTAL_BELOW = 120;

/**
 * The info section can hold the page's scrolling through `holdScroll` and has to release it again,
 * or the page stays fixed. The header counts as scrolled only beyond the price's height: at 40 it
 * doesn't yet, at 41 it does.
 */
const Sections = memo(function Sections({ symbol, onScrolled }: Wish & { onScrolled: (isScrolled: boolean) => void }) {
  const { isRefresh, refetchAll } = useProGroupQuery();
  const [isScrollHeld, holdScroll] = useState(false);
  return (
    <LongPage
      scrollEnabled={!isScrollHeld}
      // Whoever types an amount sees the buttons below it.
      bottomOffset={TOTAL_BELOW}
      onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y > PRICE_HEIGHT)}
      scrollEventThrottle={32}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
    >
      <PerpsMarketPrice symbol={symbol} />
      <PerpsInfoSection symbol={symbol} holdScroll={holdScroll} />
      <PerpsOrderSection symbol={symbol} />
    </LongPage>
  );
});
