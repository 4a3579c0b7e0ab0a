/*
 * Shows a price as an input between a minus and a plus button. Typing and stepping both report
 * through onChange in the entry form of the input, and the caller holds the value.
 */
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { fromEntry, toEntry } from 'modules/shared/amount/entryForm';
import { useTranslation } from 'packages/i18n';
import { Add, Substract } from 'packages/icons';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { GWEI_PLACES } from './choice';

type Props = { label: string; value: string; onChange: (entry: string) => void; testID: string };

/** A price in GWEI, typed or changed by one. */
export function FeeInputCounter({ label, value, onChange, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The entry is turned into a number for stepping, and back again in add.
  const price = bn(fromEntry(value));
  // Stops at zero, as a price can't be negative: 2.5 less one gives 1.5, but 0.4 less one gives 0
  // and not -0.6.
  const add = (step: number) => onChange(toEntry(bn.max(price.plus(step), 0).toFixed()));
  // Minus is disabled at zero, where another step would change nothing. Plus has no upper limit
  // here.
  return (
    <Box flexDirection="row" alignItems="center" gap="xs">
      <IconButton
        onPress={() => add(-1)}
        disabled={price.isZero()}
        opacity={price.isZero() ? 0.4 : 1}
        accessibilityLabel={t('web3.send.fee.less.label', { label })}
        testID={`${testID}-less`}
      >
        <Substract width={20} height={20} color={colors.productPrimary} />
      </IconButton>
      <Box flex={1}>
        <AmountInput
          currencySymbol="GWEI"
          accessibilityLabel={label}
          value={value}
          onChange={onChange}
          decimals={GWEI_PLACES}
          testID={testID}
        />
      </Box>
      <IconButton
        onPress={() => add(1)}
        accessibilityLabel={t('web3.send.fee.more.label', { label })}
        testID={`${testID}-more`}
      >
        <Add width={20} height={20} color={colors.productPrimary} />
      </IconButton>
    </Box>
  );
}
