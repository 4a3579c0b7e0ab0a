/*
 * Lays out one entry of the simulation as a date above three equal columns. The price is shown in
 * whole rupiah, while both coin amounts go through one helper so that they carry the same symbol
 * and number of decimals. The row is memoised because a long list holds many of them, and it
 * depends on the list passing the same purchase objects again.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { memo } from 'react';
import type { DCASimulationPurchase } from '../figures';
import { useDayText } from '../useDayText';

/**
 * The decimals are worked out once by the page and handed to every row, so that the rows agree
 * with the chart's figures.
 */
type Props = { purchase: DCASimulationPurchase; currencyGroup: string; decimals: number };

/** A day on which would have been bought: at what price, how much, and what was held then. */
export const PurchaseRow = memo(function PurchaseRow({ purchase, currencyGroup, decimals }: Props) {
  const { t } = useTranslation();
  const dayText = useDayText();
  // Takes the amounts as strings. The closing point that stands for today has "0" as its amount
  // bought, so its row shows a purchase of zero beside the full holdings.
  const coins = (amount: string) => `${currencyGroup} ${formatNumber(amount, decimals)}`;
  return (
    <Box px="m" py="s" gap="xxs" borderBottomWidth={1} borderColor="canvasOutline" testID="dca_detail_purchase">
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {dayText(purchase.timestamp)}
      </Text>
      <Box flexDirection="row" gap="s">
        <Box flex={1}>
          <Text variant="label12" color="inkTertiary">
            {t('dca.simulation_detail.label.price')}
          </Text>
          <Text variant="label12">Rp {formatNumber(purchase.assetPrice, 0)}</Text>
        </Box>
        <Box flex={1}>
          <Text variant="label12" color="inkTertiary">
            {t('dca.simulation_detail.label.amount_bought')}
          </Text>
          <Text variant="label12">{coins(purchase.amountPurchased)}</Text>
        </Box>
        <Box flex={1}>
          <Text variant="label12" color="inkTertiary" textAlign="right">
            {t('dca.simulation_detail.label.total_bought')}
          </Text>
          <Text variant="label12" textAlign="right">
            {coins(purchase.accumulatedAmount)}
          </Text>
        </Box>
      </Box>
    </Box>
  );
});
