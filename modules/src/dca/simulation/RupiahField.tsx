import { keepCaret } from 'modules/shared/amount/keepCaret';
import { Box, Text } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { formatNumber } from 'packages/utils/formatAmount';
import { readTypedDigits } from 'packages/utils/readAmount';

type Props = {
  label: string;
  /** "1.000.000" */
  value: string;
  onChange: (value: string) => void;
  testID?: string;
};

/** "1.000.000" for whatever was typed; nothing is "0". */
export const groupRupiah = (typed: string) => formatNumber(readTypedDigits(typed), 0);

/** Whole rupiah, grouped while they are typed. */
export const RupiahField = ({ label, value, onChange, testID }: Props) => (
  <Box flexDirection="row" alignItems="center" gap="xxs">
    <Text variant="h3" aria-hidden>
      Rp
    </Text>
    <BareInput
      accessibilityLabel={label}
      keyboardType="number-pad"
      value={value}
      onChange={keepCaret}
      onChangeText={(typed) => onChange(groupRupiah(typed))}
      style={{ flex: 1, minHeight: 44, fontFamily: 'NeueHaasGroteskDisplayPro', fontSize: 20 }}
      testID={testID}
    />
  </Box>
);
