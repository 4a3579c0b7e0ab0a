/*
 * Shows how trades on the exchange split between buying and selling, as a bar with a legend below
 * it. The shares arrive as decimal text and are read into decimals. The bar gets them as they are,
 * while `inPercent` rounds them for the legend alone.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { SplitBar } from '../SplitBar';
import { useQueryDovraTradingActivity } from './queries';

/** In whole per cent. What the exchange subtracts in floating point, 0.44999999999999996, is still 45. */
const inPercent = (share: Decimal) => share.times(100).dp(2, bn.ROUND_HALF_UP).toFormat(0);

/** Whether customers of the exchange buy or sell a coin these days. */
export function DovraTradingActivty({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  const { data } = useQueryDovraTradingActivity({ currencyGroup });
  const bought = readDecimalText(data?.trading_buy_tx_percentage);
  const sold = readDecimalText(data?.trading_sell_tx_percentage);
  // A share of 0 is still a decimal object and so counts as present; only when both are absent is
  // the section left out.
  if (!bought && !sold) return null;
  // Shares are fractions of 1, so one fills in for the other: with only 0.45 sold, 1 - 0.45 = 0.55
  // was bought. The `!` rests on the check above, which leaves at least one of them.
  const buy = bought ?? bn(1).minus(sold!);
  const sell = sold ?? bn(1).minus(buy);
  return (
    <Box px="m" gap="s">
      <Text variant="h3" accessibilityRole="header">
        {t('trading.metric.user_activity')}
      </Text>
      <SplitBar left={buy.toNumber()} right={sell.toNumber()} />
      <Box flexDirection="row" flexWrap="wrap" columnGap="m" rowGap="xxxs">
        <Legend color="productPrimary">{t('trading.metric.buy.label', { percentage: inPercent(buy) })}</Legend>
        <Legend color="alertDanger">{t('trading.metric.sell.label', { percentage: inPercent(sell) })}</Legend>
      </Box>
      <Text variant="label12" color="inkTertiary">
        {t('trading.metric.user_activity.desc', { token_name: currencyGroup })}
      </Text>
    </Box>
  );
}

const Legend = ({ color, children }: { color: ColorToken; children: string }) => (
  <Box flexDirection="row" alignItems="center" gap="xxs">
    <Box width={8} height={8} borderRadius="full" bg={color} />
    <Text variant="label12">{children}</Text>
  </Box>
);
