/*
 * Draws two pairs side by side above the order form: leverage, and the funding rate with the time
 * left. Both labels can be pressed for an explanation. On a narrow screen or with large text the
 * second pair wraps below the first instead of being cut off.
 */
import { usePerpsInstrument } from 'modules/pro/core/public';
import { PerpsLeverageTag } from 'modules/pro/markets/list/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { memo } from 'react';
import { DashedUnderlineTouchableItem } from '../controls/DashedUnderlineTouchableItem';
import { FundingCountdown, fundingText } from '../market/funding';
import { explainFunding, explainLeverage } from './explanations';

/** How much a position may exceed its margin, and what keeping it costs. */
export const FundingLine = memo(function FundingLine({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  // One instrument feeds both the leverage tag and the funding rate, so the two speak of the same
  // market.
  const instrument = usePerpsInstrument(symbol);
  // The explanation of funding needs the symbol and so gets a wrapper, while the one for leverage
  // is the same for all markets and is passed as it is. The countdown is a component within the
  // text, so rate and time read as one line with a slash between them.
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="m" rowGap="xxs" px="m" pt="m">
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <DashedUnderlineTouchableItem onPress={explainLeverage}>
          <Text variant="label12" color="inkSecondary">
            {t('pro.futures.leverage.label')}
          </Text>
        </DashedUnderlineTouchableItem>
        <PerpsLeverageTag of={instrument} />
      </Box>
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <DashedUnderlineTouchableItem onPress={() => explainFunding(symbol)}>
          <Text variant="label12" color="inkSecondary">
            {t('pro.futures.funding_countdown.label')}
          </Text>
        </DashedUnderlineTouchableItem>
        <Text variant="label12" testID="lbl-funding">
          {`${fundingText(instrument.funding_rate)} / `}
          <FundingCountdown symbol={symbol} />
        </Text>
      </Box>
    </Box>
  );
});
