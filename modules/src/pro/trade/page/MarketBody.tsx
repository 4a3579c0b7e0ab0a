import { StalePrices } from 'modules/pro/core/live/public';
import { outOfView } from 'packages/platform/rest';
import { Box } from 'packages/tessel-ui';
import { type ReactNode, useDeferredValue } from 'react';

type Props<Wish> = {
  /** The market that was asked for; the same object for as long as it is the same wish. */
  of: Wish;
  children: (drawn: Wish) => ReactNode;
};

/**
 * The page of a market under its name, which is there at once. What belongs to the last one is out of sight and reach from
 * then on, until its own is drawn.
 */
export function MarketBody<Wish extends { symbol: string }>({ of: wish, children }: Props<Wish>) {
  const drawn = useDeferredValue(wish);
  const isOld = drawn.symbol !== wish.symbol;
  return (
    <Box flex={1} style={isOld && outOfView} aria-hidden={isOld}>
      <StalePrices />
      {children(drawn)}
    </Box>
  );
}
