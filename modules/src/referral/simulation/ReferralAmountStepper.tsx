/*
 * Shows a labelled number between a minus and a plus button. It keeps no value of its own: a press
 * passes the next number to onChange, and the display moves once the parent hands that number
 * back.
 */
import { useTranslation } from 'packages/i18n';
import { Add, Substract } from 'packages/icons';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';

type Props = {
  label: string;
  value: number;
  /**
   * The lowest value a press can reach. With 250,000 as both minimum and increment, 300,000 goes
   * down to 250,000, not to 50,000. There is no upper limit.
   */
  min: number;
  increment?: number;
  /**
   * Changes the displayed text only; onChange gets the plain number.
   */
  format?: (value: number) => string;
  onChange: (value: number) => void;
  testID: string;
};

/** A number that goes up and down in steps. */
export function ReferralAmountStepper({ label, value, min, increment = 1, format = String, onChange, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // At the minimum the minus icon turns transparent instead of being left out, which keeps its
  // space.
  const icon = { width: 16, height: 16, color: colors.productPrimary };
  return (
    <Box gap="xxs">
      <Text variant="label12" color="inkSecondary">
        {label}
      </Text>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight={44}
        borderWidth={1}
        borderColor="canvasOutline"
        borderRadius="s"
      >
        <IconButton
          disabled={value <= min}
          onPress={() => onChange(Math.max(min, value - increment))}
          accessibilityLabel={t('referral.simulation.less.label', { name: label })}
          testID={`btn-${testID}-subtract`}
        >
          <Substract {...icon} opacity={value <= min ? 0 : 1} />
        </IconButton>
        <Text fontFamily="Inter-SemiBold" accessibilityLiveRegion="polite" testID={`lbl-${testID}-value`}>
          {format(value)}
        </Text>
        <IconButton
          onPress={() => onChange(value + increment)}
          accessibilityLabel={t('referral.simulation.more.label', { name: label })}
          testID={`btn-${testID}-add`}
        >
          <Add {...icon} />
        </IconButton>
      </Box>
    </Box>
  );
}
