import { useTranslation } from 'packages/i18n';
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { TRADE_CHART_TIMEFRAME_TEST_LABELS } from '../testIds';

/** How much time one candle stands for; `label` is the key of its text. */
export type TimeFrame = { label: string; value: string };

type Props = { offered: readonly TimeFrame[]; chosen: string; onChoose: (timeFrame: string) => void };

/** Chooses how much time a candle stands for. */
export function TimeFrames({ offered, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  return offered.map(({ label, value }) => (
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
