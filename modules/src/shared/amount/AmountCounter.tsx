/*
 * Keeps no amount of its own: the owner holds it as entry text and gives it back through value
 * after each onChange. Typing goes through AmountInput, while the two buttons add or subtract a
 * step from the parsed value, and both ways end in the same onChange. Only the buttons also call
 * onStep.
 */
import { useTranslation } from 'packages/i18n';
import { Add, Substract } from 'packages/icons';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { AmountInput } from './AmountInput';
import { fromEntry, toEntry } from './entryForm';

type Props = {
  /** What is counted, for screen readers. */
  label: string;
  unit: string;
  /** In entry form. */
  value: string;
  onChange: (entry: string) => void;
  step?: number;
  decimals: number;
  testIDs: { field: string; less: string; more: string };
  /** Hears which of the buttons was pressed. */
  onStep?: (direction: -1 | 1) => void;
};

/** A figure that is typed, or changed step by step, and never falls below nothing. */
export function AmountCounter({ label, unit, value, onChange, step = 1, decimals, testIDs, onStep }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const amount = bn(fromEntry(value));
  const add = (direction: -1 | 1) => () => {
    // With 0.5 entered and a step of 1, less would give -0.5, which max lifts to 0. The less
    // button is disabled at 0 already, so this matters for amounts smaller than a step. toFixed
    // keeps exponents out of the text that toEntry reads.
    onChange(toEntry(bn.max(amount.plus(step * direction), 0).toFixed()));
    onStep?.(direction);
  };
  return (
    <Box flexDirection="row" alignItems="center" gap="xs">
      <IconButton
        onPress={add(-1)}
        disabled={amount.isZero()}
        opacity={amount.isZero() ? 0.4 : 1}
        accessibilityLabel={t('amount.less.label', { label })}
        testID={testIDs.less}
      >
        <Substract width={20} height={20} color={colors.productPrimary} />
      </IconButton>
      <Box flex={1}>
        <AmountInput
          currencySymbol={unit}
          accessibilityLabel={label}
          value={value}
          onChange={onChange}
          decimals={decimals}
          testID={testIDs.field}
        />
      </Box>
      <IconButton onPress={add(1)} accessibilityLabel={t('amount.more.label', { label })} testID={testIDs.more}>
        <Add width={20} height={20} color={colors.productPrimary} />
      </IconButton>
    </Box>
  );
}
