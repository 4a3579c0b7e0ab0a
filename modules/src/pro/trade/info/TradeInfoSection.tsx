/*
 * Shows one market's chart, depth, trades or information under a row of tabs. The open tab lives
 * in the pro store, so it outlasts this component, while the extra height is local state. Both go
 * back to the start, chart and normal height, on mount and whenever the market changes. The chart
 * is handed to MarketInfo apart from the other tabs, because it stays mounted behind them; the
 * others exist only while open.
 */
import { K_TRADE_CHANGE_MARKET, proEvent, useProStore } from 'modules/pro/core/public';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { SpotChartTab } from '../chart/SpotChartTab';
import { DepthTab } from '../depth/DepthTab';
import { LatestTradesTab } from '../latestTrades/LatestTradesTab';
import { TRADE_TABS_TEST_LABELS } from '../testIds';
import { InformationTab } from './InformationTab';
import { INFO_HEIGHT, MarketInfo, TALLER } from './MarketInfo';

type Props = {
  symbol: string;
  /** Keeps the page from scrolling as long as a finger is on the chart. */
  holdScroll: (isHeld: boolean) => void;
};

/**
 * MarketInfo takes the first entry for the chart, so that one has to stay in front. The keys are
 * also what the store holds and what the conditions below compare with.
 */
const tabs = [
  { key: 'chart', title: 'pro.chart.chart', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_CHART },
  { key: 'depth', title: 'pro.chart.depth', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_DEPTH },
  { key: 'trades', title: 'pro.chart.last_trades', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_TRADES },
  { key: 'info', title: 'pro.chart.info', testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_INFO },
] as const;

/** Chart, depth, latest trades and facts of a spot market. */
export function TradeInfoSection({ symbol, holdScroll }: Props) {
  const { height: window } = useWindowDimensions();
  const open = useProStore(({ trades }) => trades.activeTabPage);
  const setOpen = useProStore(({ trades }) => trades.setActiveTabPage);
  const [isTall, setIsTall] = useState(false);
  // In a window 800 high the tall form is 0.7 * 800 = 560, against the usual 300.
  const height = isTall ? TALLER * window : INFO_HEIGHT;
  const show = (tab: typeof open) => {
    // Only the trades tab offers the way back to the normal height, so a change of tab has to
    // reset it.
    setOpen(tab);
    setIsTall(false);
  };

  // The market can change while this stays mounted, so a reset on mount alone would leave the old
  // tab open.
  useEffect(() => {
    const showChart = () => {
      setOpen('chart');
      setIsTall(false);
    };
    showChart();
    const subscription = proEvent.subscribe(({ name }) => name === K_TRADE_CHANGE_MARKET && showChart());
    return subscription.unsubscribe;
  }, [setOpen]);

  return (
    <MarketInfo
      tabs={tabs}
      open={open}
      onOpen={show}
      height={height}
      chart={<SpotChartTab symbol={symbol} holdScroll={holdScroll} />}
    >
      {open === 'depth' && <DepthTab symbol={symbol} />}
      {open === 'trades' && (
        <LatestTradesTab
          symbol={symbol}
          sectionHeight={height}
          more={{
            isOpen: isTall,
            toggle: () => setIsTall(!isTall),
            labels: ['pro.about.see_more.button.text', 'pro.trade.see_less.label'],
          }}
        />
      )}
      {open === 'info' && <InformationTab symbolPair={symbol} />}
    </MarketInfo>
  );
}
