/*
 * Draws a bar split between bought and sold, with both amounts in dollars below it. The two shares
 * are flex weights that add up to 1.
 */
import { w3wFormatGeneralAmount } from 'modules/web3-wallet/core/public';
import { Box, MarkedText } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';

/** How much of what was traded within a day was bought, and how much sold. */
export function VolumeOfDay({ buy, sell }: { buy: string; sell: string }) {
  // With '30' bought and '10' sold this is 30 / 40 = 0.75, which leaves 0.25 for the sold part.
  // Nothing sold gives 1 without dividing; this also covers a day without any trade, where 0 / 0
  // would be NaN and no width for the bar.
  const bought = bn(sell).isZero() ? 1 : bn(buy).div(bn(buy).plus(sell)).toNumber();
  return (
    <Box mb="xs">
      <Box flexDirection="row" height={8} gap={2} borderRadius="full" overflow="hidden" aria-hidden>
        <Box bg="alertSuccess" style={{ flex: bought }} testID="bar-bought" />
        <Box bg="alertDanger" style={{ flex: 1 - bought }} testID="bar-sold" />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="m" mt="xs">
        <MarkedText
          variant="label12"
          color="alertSuccess"
          i18nKey="web3.market_screener.24h_buy"
          values={{ amount: w3wFormatGeneralAmount(buy, '$') }}
          marks={['plain', { color: 'alertSuccess' }]}
        />
        <MarkedText
          variant="label12"
          color="alertDanger"
          i18nKey="web3.market_screener.24h_sell"
          values={{ amount: w3wFormatGeneralAmount(sell, '$') }}
          marks={['plain', { color: 'alertDanger' }]}
        />
      </Box>
    </Box>
  );
}
