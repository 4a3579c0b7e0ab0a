/*
 * Offers the intervals of a simulation as radio buttons in a row that wraps when it gets too
 * narrow. The parent holds the value.
 */
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import type { DCASimulationInterval } from './api';
import { DCARadioSelector } from './DCARadioSelector';

type Props = { value: DCASimulationInterval; onChange: (interval: DCASimulationInterval) => void };

/**
 * Order here is order on screen. The const assertion keeps 'week' and 'month' as literal types,
 * which onChange requires.
 */
const intervals = [
  ['week', 'dca.calculator.option_button.weekly'],
  ['month', 'dca.calculator.option_button.monthly'],
] as const;

export function IntervalField({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" flexWrap="wrap" columnGap="xl" accessibilityRole="radiogroup">
      {intervals.map(([interval, label]) => (
        <DCARadioSelector key={interval} checked={value === interval} onPress={() => onChange(interval)}>
          {t(label)}
        </DCARadioSelector>
      ))}
    </Box>
  );
}
