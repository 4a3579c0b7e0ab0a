import { TabStrip } from 'packages/tessel-ui/tabs/TabStrip';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TRADE_TABS_TEST_LABELS } from '../testIds';
import { ProCollapsibleCard } from './ProCollapsibleCard';

/** How tall the tabs are, and what a longer list takes of the window. */
export const INFO_HEIGHT = 300;
export const TALLER = 0.7;

type Props<Key> = {
  /** The first one is the chart. */
  tabs: readonly { key: Key; title: string; testID: string }[];
  open: Key;
  onOpen: (key: Key) => void;
  height: number;
  chart: ReactNode;
  /** What the open tab shows, where that isn't the chart. */
  children: ReactNode;
};

/** What there is to know of a market, tab by tab. All of it can be put away. */
export function MarketInfo<Key extends string>({ tabs, open, onOpen, height, chart, children }: Props<Key>) {
  const isChartOpen = open === tabs[0]!.key;
  return (
    <ProCollapsibleCard
      height={height}
      testID={TRADE_TABS_TEST_LABELS.BTN_MARKET_COLLAPSE}
      header={
        <TabStrip
          routes={[...tabs]}
          currentIndex={tabs.findIndex(({ key }) => key === open)}
          onIndexChange={(index) => onOpen(tabs[index]!.key)}
          scrollEnabled
        />
      }
    >
      {/* Loaded once: it stays behind the others, out of reach. */}
      <View
        style={isChartOpen ? { flex: 1 } : { position: 'absolute', width: '100%', height: INFO_HEIGHT, opacity: 0 }}
        aria-hidden={!isChartOpen}
        {...(!isChartOpen && { inert: true, pointerEvents: 'none' })}
      >
        {chart}
      </View>
      {children}
    </ProCollapsibleCard>
  );
}
