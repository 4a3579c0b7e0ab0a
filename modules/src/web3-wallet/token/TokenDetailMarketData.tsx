/*
 * Draws the market figures of a token side by side from a table that pairs a label with a field of
 * the overview. While loading, placeholder lines stand in the same boxes, so the layout holds when
 * the numbers arrive.
 */
import { type W3WTokenOverview, w3wFormatGeneralAmount } from 'modules/web3-wallet/core/public';
import { PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

/**
 * `as const` keeps the field names literal, so the compiler can check `overview?.[field]` against
 * the overview's type.
 */
const figures = [
  ['market.market_cap.pill', 'market_cap'],
  ['market.24h_volume.pill', 'daily_volume'],
  ['market.liquidity.pill', 'liquidity'],
] as const;

/** What the market thinks of a token, in dollars. */
export function TokenDetailMarketData({ overview, isLoading }: { overview?: W3WTokenOverview; isLoading?: boolean }) {
  // Outside loading, a figure that is missing, empty or the number zero shows as a dash, because
  // the check is for truthiness.
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" gap="xs" px="m">
      {figures.map(([label, field]) => (
        <Box key={field} flex={1} borderWidth={0.5} borderColor="borderSecondary" borderRadius="s" p="xs">
          <Text variant="label12" color="inkTertiary" numberOfLines={2} flex={1}>
            {t(label)}
          </Text>
          <Box height={20} justifyContent="center">
            {isLoading ? (
              <PlaceholderLine width={70} height={16} noMargin />
            ) : (
              <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1} adjustsFontSizeToFit>
                {overview?.[field] ? w3wFormatGeneralAmount(overview[field], '$') : '-'}
              </Text>
            )}
          </Box>
        </Box>
      ))}
    </Box>
  );
}
