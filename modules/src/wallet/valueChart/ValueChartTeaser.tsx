/*
 * Shows a guest a veiled sample chart with a text and a button to the registration. Its height
 * comes from the same hook as that of the real chart, so both take equal room above the buttons.
 */
import { getReadibilityColor } from 'modules/shared/cards/getReadibilityColor';
import { useChartHeight } from 'modules/shared/charts/useChartHeight';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button, Text, useTheme } from 'packages/tessel-ui';
import { VeiledChart } from './VeiledChart';

/** What a guest would see here with an account. */
export function ValueChartTeaser({ backgroundColor }: { backgroundColor?: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Passes no labels, so VeiledChart falls back to its default periods.
  return (
    <VeiledChart height={useChartHeight()} backgroundColor={backgroundColor}>
      <Text textAlign="center" style={{ color: getReadibilityColor(backgroundColor, { colors }) }}>
        {t('accountvaluechart.log_out.label')}
      </Text>
      <Button
        height={40}
        containerProps={{ minWidth: 120 }}
        onPress={() => navigationService.navigate('RegisterScreen')}
      >
        {t('wallet.button.register')}
      </Button>
    </VeiledChart>
  );
}
