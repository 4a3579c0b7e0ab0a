/*
 * Works out the market from the route's params, keeps its feeds running and draws the page around
 * it. The feeds stand beside DrawnInView and not within it, so losing focus touches the drawing
 * alone. An unknown market or one that is switched off gets NoTrading; otherwise Market passes its
 * wish through MarketBody, and Sections draws what comes back. Within Market, FeatureControl holds
 * the maintenance view for a blocked token, while the header stays above it.
 */
import { DrawerActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { FeatureControl, ProMaintenanceView, useProGroupQuery } from 'modules/pro/core/live/public';
import { K_TRACKING_FIRST_DAY_OPEN_TRADE_PRO_SPOT, K_TRADE_CHANGE_MARKET, proEvent } from 'modules/pro/core/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { FeatureFlagStatus, ProProductFeatureControl } from 'packages/navigation/featureControl';
import { DrawnInView } from 'packages/platform/rest';
import { useFirstViewOfDay } from 'packages/tracking/useFirstViewOfDay';
import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { TradeAssetsSection } from '../assets/TradeAssetsSection';
import { useOrderbookFeed } from '../book/useOrderbook';
import { K_STORAGE_SPOT_LAST_OPEN_TRADE_KEY } from '../constants';
import { TradeSettings } from '../fees/TradeSettings';
import { TradeInfoSection } from '../info/TradeInfoSection';
import { useTradesFeed } from '../latestTrades/useTrades';
import { useOpenOrdersFeed } from '../orders/useOpenOrders';
import { MarketBody } from '../page/MarketBody';
import { MarketHeader } from '../page/MarketHeader';
import { MarketPage } from '../page/MarketPage';
import { MarketPrice } from '../page/MarketPrice';
import { TradeOrderSection } from '../page/TradeOrderSection';
import { assetsOf, useTradeSymbols } from '../page/useTradeSymbols';

/** A spot market. It goes on listening while another tab is in front, and is drawn only when it is seen. */
export default function ProTradeScreen() {
  const { params } = useCommonProps<'ProTradeScreen'>().route;
  // The symbol is settled even without params, as the hook then picks a usual market. Status may
  // still be undefined, which is neither LIVE nor OFF.
  const { symbol, status, isUnknown } = useTradeSymbols(params?.symbol);
  useFirstViewOfDay(K_TRACKING_FIRST_DAY_OPEN_TRADE_PRO_SPOT, K_STORAGE_SPOT_LAST_OPEN_TRADE_KEY);

  // Starts at the first symbol, so that opening the screen sends no event. Going from BTC-IDR to
  // ETH-IDR finds the two unequal and sends one. The ref is written after the comparison; written
  // before it, the two would never differ.
  const last = useRef(symbol);
  useEffect(() => {
    if (last.current !== symbol) proEvent.next({ name: K_TRADE_CHANGE_MARKET });
    last.current = symbol;
  }, [symbol]);

  // The two conditions are not opposites. Feeds need LIVE, but the page gives way only to OFF or
  // an unknown market, so with an undefined status Market is drawn while no feed runs.
  return (
    <>
      {status === FeatureFlagStatus.LIVE && !isUnknown && <TradeFeeds symbol={symbol} />}
      <DrawnInView isInView={useIsFocused()}>
        <ScreenContainer safeAreaBottom={false}>
          {isUnknown || status === FeatureFlagStatus.OFF ? (
            <NoTrading symbol={symbol} isUnknown={isUnknown} />
          ) : (
            <Market symbol={symbol} side={params?.side} type={params?.type} source={params?.source} />
          )}
        </ScreenContainer>
      </DrawnInView>
    </>
  );
}

/** Draws nothing. */
function TradeFeeds({ symbol }: { symbol: string }) {
  // Hooks cannot stand behind a condition, so the parent mounts or leaves out this whole component
  // instead. The first two feeds follow the symbol, the open orders feed takes none.
  useOrderbookFeed(symbol);
  useTradesFeed(symbol);
  useOpenOrdersFeed();
  return null;
}

/**
 * An unknown symbol is kept from the header and named only in the title, where BTC-IDR reads
 * BTC/IDR. The button's action needs a drawer navigator above this screen, which TradeStack
 * provides.
 */
function NoTrading({ symbol, isUnknown }: { symbol: string; isUnknown: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <>
      <MarketHeader symbol={isUnknown ? undefined : symbol} />
      <EmptyState
        title={t(isUnknown ? 'pro.trade.unknown_market.title' : 'pro.trade.off.title', {
          market: symbol.replace('-', '/'),
        })}
        text={t('pro.trade.off.desc')}
        button={t('pro.trade.market.change.label')}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
    </>
  );
}

type Wish = { symbol: string; side?: string; type?: string; source?: string };

/**
 * All props are strings, which memo compares by value, so a change of focus in the screen does not
 * render the market again.
 */
const Market = memo(function Market({ symbol, side, type, source }: Wish) {
  const { t } = useTranslation();
  const [isScrolled, setIsScrolled] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const openMenu = useCallback(() => setIsMenuOpen(true), []);
  // Keeps the same object until one of the four values changes; scrolling or opening the menu
  // renders Market again but hands MarketBody an unchanged wish.
  const wish = useMemo(() => ({ symbol, side, type, source }), [symbol, side, type, source]);
  const { base } = assetsOf(symbol);
  return (
    <>
      <MarketHeader symbol={symbol} isScrolled={isScrolled} openMenu={openMenu} />
      <TradeSettings isOpen={isMenuOpen} close={() => setIsMenuOpen(false)} baseCurrency={base} symbol={symbol} />
      <FeatureControl
        feature={ProProductFeatureControl.TRADE}
        token={base}
        BlockerComponent={
          <ProMaintenanceView title={t('pro.trade.maintenance.title')} description={t('pro.trade.maintenance.desc')} />
        }
      >
        <MarketBody of={wish}>{(drawn) => <Sections {...drawn} onScrolled={setIsScrolled} />}</MarketBody>
      </FeatureControl>
    </>
  );
});

/**
 * The props are strings and a state setter, so memo skips this part when only the header's scroll
 * state has changed. The order form's key joins symbol, side and type, for instance
 * "BTC-IDR,buy,limit": a change in any of them mounts a fresh form, while a new source alone
 * leaves what was typed.
 */
const Sections = memo(function Sections({
  symbol,
  side,
  type,
  source,
  onScrolled,
}: Wish & { onScrolled: (isScrolled: boolean) => void }) {
  const { isRefresh, refetchAll } = useProGroupQuery();
  return (
    <MarketPage symbol={symbol} onScrolled={onScrolled} isRefresh={isRefresh} refresh={refetchAll}>
      {(holdScroll) => (
        <>
          <MarketPrice symbol={symbol} />
          <TradeInfoSection symbol={symbol} holdScroll={holdScroll} />
          {/* Nothing that was typed for one market is ever ordered on another. */}
          <TradeOrderSection key={[symbol, side, type].join()} {...{ symbol, side, type, source }} />
          <TradeAssetsSection symbol={symbol} />
        </>
      )}
    </MarketPage>
  );
});
