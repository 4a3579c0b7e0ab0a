import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { spotStream } from './spotStream';

/** Says above prices, of spot and of futures, that they have stopped. Nothing as long as they move. */
export function StalePrices() {
  const { t } = useTranslation();
  if (!spotStream.useIsStale()) return null;
  return (
    <Box bg="warningSubdued" px="m" py="xs" testID="stale-prices">
      <Text variant="label12" color="inkWarning" accessibilityLiveRegion="polite">
        {t('pro.stale_prices.label')}
      </Text>
    </Box>
  );
}
