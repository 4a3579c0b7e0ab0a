import { getReadibilityColor } from 'modules/shared/cards/getReadibilityColor';
import { ChartTimelineButtons } from 'modules/shared/charts/ChartTimelineButtons';
import { allTimelineLabels } from 'modules/shared/charts/timelineLabels';
import { useChartHeight } from 'modules/shared/charts/useChartHeight';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { StyleSheet, View } from 'react-native';
import { DummyValueChart } from './DummyValueChart';

/** What a guest would see here with an account. */
export function ValueChartTeaser({ backgroundColor }: { backgroundColor?: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const height = useChartHeight();
  const canvas = backgroundColor ?? colors.canvasPrimary;
  return (
    <Box style={{ backgroundColor }}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" pointerEvents="none">
        <DummyValueChart width="100%" height={height} />
        <Box px="m">
          <ChartTimelineButtons activeIdx={0} labels={allTimelineLabels} buttonColor={colors.subduedProduct} />
        </Box>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: canvas }]} />
      <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" px="xl" gap="s">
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
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ veil: { opacity: 0.8 } });
