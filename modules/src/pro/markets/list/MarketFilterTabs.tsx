/*
 * Draws the market filters as a row of pills that scrolls sideways. The parent holds the chosen
 * filter; a press reports the new one and then scrolls the row. As the component is memoised,
 * `onTabChange` should stay the same function between renders, as a state setter does.
 */
import { useTranslation } from 'packages/i18n';
import { Pills } from 'packages/tessel-ui';
import { type ComponentRef, memo, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type MarketFilter, marketFilters } from './marketList';

/** How far the row moves on for each pill, so that the next one comes into view. */
const STEP = 90;

type Props = { activeTab: MarketFilter; onTabChange: (filter: MarketFilter) => void };

/** Chooses which markets a list shows. */
export const MarketFilterTabs = memo(function MarketFilterTabs({ activeTab, onTabChange }: Props) {
  // 'ALL' is looked up as 'market.all.pill', so a new filter needs a text under such a key.
  const { t } = useTranslation();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.pills}
    >
      {marketFilters.map((filter, index) => (
        <Pills
          key={filter}
          height={32}
          selected={filter === activeTab}
          onPress={() => {
            onTabChange(filter);
            // The third pill, index 2, scrolls to 2 × 90 = 180, the first one back to 0.
            row.current?.scrollTo({ x: index * STEP, animated: true });
          }}
        >
          {t(`market.${filter.toLowerCase()}.pill`)}
        </Pills>
      ))}
    </ScrollView>
  );
});

/**
 * A ScrollView grows by default; `flexGrow: 0` keeps the row as tall as its pills.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  pills: { gap: 8, paddingHorizontal: 16, paddingVertical: 6 },
});
