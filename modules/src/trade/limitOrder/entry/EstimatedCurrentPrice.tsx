/*
 * Shows the current price for the chosen side and remembers the last one seen, so that a rise and
 * a fall get different colours. The loading and error state of the query goes on to Figure along
 * with the price.
 */
import { useQueryEstimationTradingPrice } from 'modules/prices/public';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { useState } from 'react';
import type { LimitOrderSide } from '../api';

type Color = 'inkPrimary' | 'alertSuccess' | 'alertDanger';

/** What the coin costs a buyer or brings a seller right now, in the colour of its last move. */
export function EstimatedCurrentPrice({ side, currencyGroup }: { side: LimitOrderSide; currencyGroup: string }) {
  const { t } = useTranslation();
  const estimate = useQueryEstimationTradingPrice({ currencyGroup });
  const price = side === 'buy' ? estimate.data?.buyPrice : estimate.data?.sellPrice;
  const [last, setLast] = useState<{ price?: string; color: Color }>({ color: 'inkPrimary' });
  // Sets state while rendering, which ends because the next pass finds the price equal to the
  // last. Going 1000, 1010, 1005 gives the neutral colour, then success, then danger. A missing
  // price changes nothing.
  if (price && price !== last.price) {
    const color = last.price === undefined ? 'inkPrimary' : bn(price).gt(last.price) ? 'alertSuccess' : 'alertDanger';
    setLast({ price, color });
  }
  return (
    <Box flexDirection="row" flexWrap="wrap" columnGap="xxs" px="m" pt="m">
      <Text color="inkTertiary">{t(`trade.current_${side}_price.label`)}</Text>
      <Figure of={{ ...estimate, data: price }} color={last.color} fontFamily="Inter-SemiBold">
        {(known) => `Rp ${formatIDRAmount(known)}`}
      </Figure>
    </Box>
  );
}
