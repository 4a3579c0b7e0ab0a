/*
 * Shows beside a market order what it should bring in the other currency, worked out from the
 * typed figure and the store's last price. It follows both, so it moves with the market even when
 * nobody types.
 */
import { type ProSymbolReference, useProStore } from 'modules/pro/core/public';
import { Box, Text } from 'packages/tessel-ui';
import { readTypedAmount } from 'packages/utils/readAmount';
import { EqualsIcon } from '../controls/EqualsIcon';
import type { OrderEntry } from './entry';

type Props = { entry: OrderEntry; reference: ProSymbolReference; quoteDecimals: number };

/** About what a market order brings, at the price that was paid last. */
export function MarketEstimate({ entry, reference, quoteDecimals }: Props) {
  const { symbol, baseAsset, quoteAsset, sizeDecimals } = reference;
  const price = useProStore(({ market }) => market.market.get(symbol)?.price);
  const isBuy = entry.side === 'BUY';
  const spent = readTypedAmount(isBuy ? entry.total : entry.amount);
  // A buy of 100 at a price of 50 shows 2 of the base asset; a sale of 2 shows 100 of the quote.
  // Without a price or a figure the box stays empty but keeps its height.
  const estimate = price && !spent.isZero() && (isBuy ? spent.div(price) : spent.times(price));
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxs" minHeight={16}>
      {estimate ? (
        <>
          <EqualsIcon />
          <Text variant="label12" color="inkSecondary">
            {`${estimate.dp(isBuy ? sizeDecimals : quoteDecimals).toFormat()} ${isBuy ? baseAsset : quoteAsset}`}
          </Text>
        </>
      ) : null}
    </Box>
  );
}
