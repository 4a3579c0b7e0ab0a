/*
 * Puts a fixed Rp in front of a number input whose props come from useRupiahText. The parent keeps
 * plain digits, and the grouping belongs to the shown text. Screen readers skip the Rp and get the
 * label.
 */
import { useRupiahText } from 'modules/shared/amount/useRupiahText';
import { Box, Text } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';

type Props = {
  label: string;
  /** Digits only. */
  value: string;
  onChange: (digits: string) => void;
  testID?: string;
};

/** Whole rupiah, grouped while they are typed. */
export const RupiahField = ({ label, value, onChange, testID }: Props) => (
  <Box flexDirection="row" alignItems="center" gap="xxs">
    <Text variant="h3" aria-hidden>
      Rp
    </Text>
    <BareInput
      accessibilityLabel={label}
      keyboardType="number-pad"
      {...useRupiahText(value, onChange)}
      isGrouped
      style={{ flex: 1, minHeight: 44, fontFamily: 'NeueHaasGroteskDisplayPro', fontSize: 20 }}
      testID={testID}
    />
  </Box>
);
