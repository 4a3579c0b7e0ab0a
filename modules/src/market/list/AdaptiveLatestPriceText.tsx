/*
 * Shows a price and remembers the one before it to choose a colour. The state holds price and
 * colour together, and a render with the same price keeps the colour of the last move.
 */
import { priceText } from 'modules/prices/public';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { useState } from 'react';

type Props = { currencyGroup?: string; latestPrice: number | undefined };
type Seen = { price: number | undefined; color: ColorToken };

/** A price in the colour of its last move. */
export function AdaptiveLatestPriceText({ currencyGroup = '', latestPrice }: Props) {
  const [last, setLast] = useState<Seen>({ price: latestPrice, color: 'inkSecondary' });
  // Sets state while rendering, which React allows for a component's own state: it renders again
  // at once, before the old colour is seen. It ends because the stored price then equals the new
  // one. From 100 to 105 gives alertSuccess, then to 103 alertDanger.
  if (latestPrice !== last.price) {
    // The first price that comes has not moved.
    const isMove = latestPrice !== undefined && last.price !== undefined;
    const color = isMove ? (latestPrice > last.price! ? 'alertSuccess' : 'alertDanger') : 'inkSecondary';
    setLast({ price: latestPrice, color });
  }
  return (
    <ShrinkingText
      fontFamily="Inter-SemiBold"
      textAlign="right"
      color={last.color}
      testID={`lbl-price-${currencyGroup}`}
    >
      {priceText(latestPrice)}
    </ShrinkingText>
  );
}
