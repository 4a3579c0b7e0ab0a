import { RefreshControl } from 'packages/components';
import { LongPage, type LongPageHandle } from 'packages/platform/longLists/LongPage';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';

/** The price has left the page by then. */
const PRICE_HEIGHT = 40;
/** Whoever types an amount sees the total and the buttons below it. */
const TOTAL_BELOW = 120;

type Props = {
  symbol: string;
  isRefresh: boolean;
  refresh: () => void;
  /** Tells whether the price can't be seen any more. */
  onScrolled: (isScrolled: boolean) => void;
  /** `holdScroll` keeps the page still as long as a finger is on the chart. */
  children: (holdScroll: (isHeld: boolean) => void) => ReactNode;
};

/** All that stands below the name of a market, from its price to the customer's orders. It scrolls as one. */
export function MarketPage({ symbol, isRefresh, refresh, onScrolled, children }: Props) {
  const [isScrollHeld, holdScroll] = useState(false);
  const page = useRef<LongPageHandle>(null);
  const shown = useRef(symbol);
  useLayoutEffect(() => {
    // Another market begins at its price. A page that was out of view comes by here, too, and stays where it was.
    if (shown.current !== symbol) page.current?.scrollToTop();
    shown.current = symbol;
  }, [symbol]);
  return (
    <LongPage
      ref={page}
      scrollEnabled={!isScrollHeld}
      bottomOffset={TOTAL_BELOW}
      onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y > PRICE_HEIGHT)}
      scrollEventThrottle={32}
      // Android refreshes a page that is kept still, too. Nobody else knows `enabled`.
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refresh} enabled={!isScrollHeld} />}
    >
      {children(holdScroll)}
    </LongPage>
  );
}
