import { K_TRADE_CHANGE_MARKET, proEvent, useProStore } from 'modules/pro/core/public';
import { TabStrip } from 'packages/tessel-ui/tabs/TabStrip';
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ChartTab } from '../chart/ChartTab';
import { DepthTab } from '../depth/DepthTab';
import { LatestTradesTab } from '../latestTrades/LatestTradesTab';
import { TRADE_TABS_TEST_LABELS } from '../testIds';
import { InformationTab } from './InformationTab';
import { ProCollapsibleCard } from './ProCollapsibleCard';

type Props = {
  symbol: string;
  /** Keeps the page from scrolling as long as a finger is on the chart. */
  holdScroll: (isHeld: boolean) => void;
};

const HEIGHT = 300;
const TALLER = 0.7;

const tabs = [
  { key: 'chart', title: 'pro.chart.chart', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_CHART },
  { key: 'depth', title: 'pro.chart.depth', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_DEPTH },
  { key: 'trades', title: 'pro.chart.last_trades', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_TRADES },
  { key: 'info', title: 'pro.chart.info', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_INFO },
] as const;

/** Chart, depth, latest trades and facts of a market. */
export function TradeInfoSection({ symbol, holdScroll }: Props) {
  const { height: window } = useWindowDimensions();
  const open = useProStore(({ trades }) => trades.activeTabPage);
  const setOpen = useProStore(({ trades }) => trades.setActiveTabPage);
  const [isTall, setIsTall] = useState(false);
  const height = isTall ? TALLER * window : HEIGHT;

  useEffect(() => {
    const show = (tab: typeof open) => {
      setOpen(tab);
      setIsTall(false);
    };
    show('chart');
    const subscription = proEvent.subscribe(({ name }) => name === K_TRADE_CHANGE_MARKET && show('chart'));
    return subscription.unsubscribe;
  }, [setOpen]);

  return (
    <ProCollapsibleCard
      height={height}
      testID={TRADE_TABS_TEST_LABELS.BTN_MARKET_COLLAPSE}
      header={
        <TabStrip
          routes={[...tabs]}
          currentIndex={tabs.findIndex(({ key }) => key === open)}
          onIndexChange={(index) => {
            setOpen(tabs[index]!.key);
            setIsTall(false);
          }}
          scrollEnabled
        />
      }
    >
      {/* Loaded once: it stays behind the others, out of reach. */}
      <View
        style={open === 'chart' ? { flex: 1 } : { position: 'absolute', width: '100%', height: HEIGHT, opacity: 0 }}
        aria-hidden={open !== 'chart'}
        {...(open !== 'chart' && { inert: true, pointerEvents: 'none' })}
      >
        <ChartTab symbol={symbol} holdScroll={holdScroll} />
      </View>
      {open === 'depth' && <DepthTab symbol={symbol} />}
      {open === 'trades' && (
        <LatestTradesTab
          symbol={symbol}
          sectionHeight={height}
          showMoreTrades={isTall}
          onShowTrade={() => setIsTall(!isTall)}
        />
      )}
      {open === 'info' && <InformationTab symbolPair={symbol} />}
    </ProCollapsibleCard>
  );
}
