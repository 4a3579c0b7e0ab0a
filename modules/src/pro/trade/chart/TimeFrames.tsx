import { useTranslation } from 'packages/i18n';
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { K_PRO_TIMEFRAMES } from '../constants';
import { TRADE_CHART_TIMEFRAME_TEST_LABELS } from '../testIds';

/** Chooses how much time a candle stands for. */
export function TimeFrames({ chosen, onChoose }: { chosen: string; onChoose: (timeFrame: string) => void }) {
  const { t } = useTranslation();
  return K_PRO_TIMEFRAMES.map(({ label, value }) => (
    <TouchableOpacity
      key={value}
      px="xs"
      py="xxs"
      hitSlop={10}
      accessibilityState={{ selected: value === chosen }}
      onPress={() => onChoose(value)}
      {...createTestProps(TRADE_CHART_TIMEFRAME_TEST_LABELS.replace('$timeframe', value))}
    >
      <Text
        variant="label12"
        color={value === chosen ? 'inkPrimary' : 'inkTertiary'}
        fontFamily={value === chosen ? 'Inter-SemiBold' : 'Inter-Regular'}
      >
        {t(label)}
      </Text>
    </TouchableOpacity>
  ));
}
