import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { memo } from 'react';
import { TRADE_HEADER_TEST_LABELS } from '../testIds';
import { useMarketFigures } from './marketFigures';
import { assetsOf } from './useTradeSymbols';

/** What the market's coin costs, and how it has moved within a day. */
export const MarketPrice = memo(function MarketPrice({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const figures = useMarketFigures(symbol);
  const { base, quote } = assetsOf(symbol);
  if (!figures) {
    return (
      <Box px="m" pb="xs">
        <Placeholder>
          <PlaceholderLine height={48} />
        </Placeholder>
      </Box>
    );
  }
  return (
    <Box flexDirection="row" gap="m" px="m" pb="xs">
      <Box flex={1}>
        <ShrinkingText variant="h2" testID={TRADE_HEADER_TEST_LABELS.LBL_PRICE}>
          {figures.price}
        </ShrinkingText>
        <Text variant="label12" color={figures.color} testID={TRADE_HEADER_TEST_LABELS.LBL_PRICE_PERCENTAGE}>
          {figures.change}
        </Text>
      </Box>
      <Box flexDirection="row" gap="s">
        <Box gap="xxxs">
          <Small label={t('pro.trade.high.label')} testID={TRADE_HEADER_TEST_LABELS.LBL_PRICE_HIGHEST}>
            {figures.high}
          </Small>
          <Small label={t('pro.trade.low.label')} testID={TRADE_HEADER_TEST_LABELS.LBL_PRICE_LOWEST}>
            {figures.low}
          </Small>
        </Box>
        <Box gap="xxxs">
          <Small
            label={t('pro.trade.24h_vol.label', { currency: base })}
            testID={TRADE_HEADER_TEST_LABELS.LBL_VOLUME_BASE}
          >
            {figures.volumeBase}
          </Small>
          <Small
            label={t('pro.trade.24h_vol.label', { currency: quote })}
            testID={TRADE_HEADER_TEST_LABELS.LBL_VOLUME_QUOTE}
          >
            {figures.volumeQuote}
          </Small>
        </Box>
      </Box>
    </Box>
  );
});

const Small = ({ label, testID, children }: { label: string; testID: string; children: string }) => (
  <Box>
    <Text variant="label10" color="inkTertiary">
      {label}
    </Text>
    <Text variant="label10" testID={testID}>
      {children}
    </Text>
  </Box>
);
