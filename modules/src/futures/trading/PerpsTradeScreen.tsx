/*
 * Settles which market to show from the route, then splits the work in two. The feeds are mounted
 * outside DrawnInView and run without regard to focus, while everything visible lies inside it.
 * Within the view, a market that is off gives way to NoPerpsTrading; otherwise Market draws the
 * header and menu at once and leaves the sections to MarketBody. Scrolling reports back up to
 * Market, which tells the header to show the small price.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { PerpsFeatureControl, useProGroupQuery } from 'modules/pro/core/live/public';
import {
  K_PERPS_OPEN_ORDERS_QUERY_KEY,
  K_PERPS_OPEN_POSITIONS_QUERY_KEY,
  K_PERPS_POSITIONS_QUERY_KEY,
  K_STORAGE_PERPS_MARKET_DETAIL_LAST_OPEN_KEY,
} from 'modules/pro/core/public';
import {
  ChartLoader,
  FigureRowLoader,
  MARKET_HEADER_HEIGHT,
  MarketBody,
  MarketPage,
  useOrderbookFeed,
  useTradesFeed,
} from 'modules/pro/trade/page/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { DrawnInView } from 'packages/platform/rest';
import { Box } from 'packages/tessel-ui';
import { K_TRACKING_FIRST_DAY_OPEN_MARKET_DETAIL_PERPS } from 'packages/tracking/startEvents';
import { useFirstViewOfDay } from 'packages/tracking/useFirstViewOfDay';
import { memo, useCallback, useMemo, useState } from 'react';
import { PerpsDepositNudgeProvider } from '../guard/PerpsDepositNudgeProvider';
import { PerpsKYCNudger } from '../guard/PerpsKYCNudger';
import { PerpsLiquidationAlertBanner } from '../margin/PerpsLiquidationAlertBanner';
import { DepositNudge } from './DepositNudge';
import { usePerpsMarket } from './market/usePerpsMarket';
import { NoPerpsTrading } from './NoPerpsTrading';
import { PerpsInfoSection } from './PerpsInfoSection';
import { PerpsMarketHeader } from './PerpsMarketHeader';
import { PerpsMarketPrice } from './PerpsMarketPrice';
import { PerpsMenu } from './PerpsMenu';
import { PerpsOrderSection } from './PerpsOrderSection';
import { PerpsOrderTabs } from './positions/PerpsOrderTabs';

/** A futures market. It goes on listening while another tab is in front, and is drawn only when it is seen. */
export default function PerpsTradeScreen() {
  // The screen can be opened without params; usePerpsMarket then has to settle on a symbol, and
  // all below uses its result rather than the param.
  const { params } = useCommonProps<'PerpsTradeScreen'>().route;
  const { symbol, status } = usePerpsMarket(params?.symbol);
  useFirstViewOfDay(K_TRACKING_FIRST_DAY_OPEN_MARKET_DETAIL_PERPS, K_STORAGE_PERPS_MARKET_DETAIL_LAST_OPEN_KEY, {
    currencyGroup: symbol,
  });
  return (
    <>
      {status && status !== FeatureFlagStatus.OFF && <PerpsTradeFeeds symbol={symbol} />}
      <DrawnInView isInView={useIsFocused()}>
        <ScreenContainer safeAreaBottom={false}>
          <PerpsFeatureControl loading={<Loading />}>
            {status === FeatureFlagStatus.OFF ? (
              <NoPerpsTrading symbol={symbol} />
            ) : (
              <Market symbol={symbol} type={params?.type} />
            )}
          </PerpsFeatureControl>
          <DepositNudge />
        </ScreenContainer>
      </DrawnInView>
    </>
  );
}

/** Draws nothing. */
function PerpsTradeFeeds({ symbol }: { symbol: string }) {
  // Mounted only once the status is known and not off, so no feed is asked for on a market that
  // can't be traded. Hooks can't be called conditionally, which is why they sit in a component
  // that can be left out.
  useOrderbookFeed(symbol);
  useTradesFeed(symbol);
  return null;
}

/**
 * What the route asks for: a market and, if given, the type of order to start with.
 */
type Wish = { symbol: string; type?: string };

/**
 * Memoised on two plain strings, so a change of focus in the screen above doesn't redraw the
 * market.
 */
const Market = memo(function Market({ symbol, type }: Wish) {
  // Keeps the same object until the symbol or type changes. A fresh one in each render would look
  // like a new wish to MarketBody whenever the menu opens or the page scrolls.
  const wish = useMemo(() => ({ symbol, type }), [symbol, type]);
  const [isScrolled, setIsScrolled] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Has to keep its identity, or the memoised header would be redrawn with every change of state
  // here.
  const openMenu = useCallback(() => setIsMenuOpen(true), []);
  return (
    <PerpsDepositNudgeProvider>
      <PerpsMarketHeader symbol={symbol} isScrolled={isScrolled} openMenu={openMenu} />
      <PerpsMenu isOpen={isMenuOpen} close={() => setIsMenuOpen(false)} symbol={symbol} />
      <PerpsKYCNudger />
      <PerpsLiquidationAlertBanner />
      <MarketBody of={wish}>{(drawn) => <Sections {...drawn} onScrolled={setIsScrolled} />}</MarketBody>
    </PerpsDepositNudgeProvider>
  );
});

/** Also asks for what the customer has ordered and holds, which all of Pro shares. */
function useRefresh() {
  // Joins two kinds of refresh: the group's own refetch, and the customer's orders and positions,
  // which lie outside that group. The refresh mark follows the group alone and doesn't wait for
  // the others.
  const { isRefresh, refetchAll } = useProGroupQuery();
  const queryClient = useQueryClient();
  const refresh = () => {
    refetchAll();
    // A key of one element matches as a prefix, so all queries that begin with it are marked
    // stale, for whatever market. Those in use are fetched again at once, the rest when next
    // needed.
    for (const key of own) void queryClient.invalidateQueries({ queryKey: [key] });
  };
  return { isRefresh, refresh };
}
/**
 * Stands below its user without harm, since it is read only when a refresh is called, long after
 * the module has loaded.
 */
const own = [K_PERPS_OPEN_ORDERS_QUERY_KEY, K_PERPS_OPEN_POSITIONS_QUERY_KEY, K_PERPS_POSITIONS_QUERY_KEY];

/** Until it is known which markets there are. */
const Loading = () => (
  <>
    <Box height={MARKET_HEADER_HEIGHT} justifyContent="center" px="m">
      <Placeholder>
        <PlaceholderLine width={50} height={24} noMargin />
      </Placeholder>
    </Box>
    <FigureRowLoader />
    <ChartLoader />
  </>
);

/**
 * Takes its symbol and type from what MarketBody hands back, not from Market directly. Being
 * memoised, it is passed over when only the header or menu changes: the state setter it gets as
 * onScrolled is stable.
 */
const Sections = memo(function Sections({
  symbol,
  type,
  onScrolled,
}: Wish & { onScrolled: (isScrolled: boolean) => void }) {
  // The hook is called while the props are spread, in every render and never under a condition.
  // The page hands holdScroll down to the chart section, through which the chart can keep the page
  // from scrolling.
  return (
    <MarketPage symbol={symbol} onScrolled={onScrolled} {...useRefresh()}>
      {(holdScroll) => (
        <>
          <PerpsMarketPrice symbol={symbol} />
          <PerpsInfoSection symbol={symbol} holdScroll={holdScroll} />
          <PerpsOrderSection symbol={symbol} type={type} />
          <PerpsOrderTabs symbol={symbol} />
        </>
      )}
    </MarketPage>
  );
});
