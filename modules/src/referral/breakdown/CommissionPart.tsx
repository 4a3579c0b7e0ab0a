/*
 * Lays out one row with a label on the left and a rupiah amount on the right, with an optional
 * note under the amount.
 */
import { Box, Text } from 'packages/tessel-ui';
import { generateRupiahAmountText } from '../commission';

/**
 * An undefined amount is written as zero, so callers can pass on a missing entry as it is.
 */
type Props = { label: string; amount: string | undefined; amountTestID: string; note?: string; noteTestID?: string };

/** One of the parts that a total opens into. */
export const CommissionPart = ({ label, amount, amountTestID, note, noteTestID }: Props) => (
  <Box flexDirection="row" bg="canvasSecondary" px="m" py="xs">
    <Text variant="label12" flex={1}>
      {label}
    </Text>
    <Box alignItems="flex-end">
      <Text variant="label12" testID={amountTestID}>
        {generateRupiahAmountText(amount)}
      </Text>
      {note && (
        <Text variant="label12" color="inkSecondary" testID={noteTestID}>
          {note}
        </Text>
      )}
    </Box>
  </Box>
);
