/*
 * Shows a warning as a red-tinted box with a shield, a title and, if given, a text below it. It
 * holds no state and decides nothing: whoever renders it has already found the danger.
 */
import { Box, Text, useTheme } from 'packages/tessel-ui';
import Svg, { Path } from 'react-native-svg';

/**
 * Drawn on a grid of 24 units and scaled to 32. Screen readers skip it, since the title beside it
 * carries the warning.
 */
function SecurityCheckIcon() {
  const { colors } = useTheme();
  return (
    <Svg width={32} height={32} viewBox="0 0 24 24" fill="none" aria-hidden>
      <Path
        d="M12 2.75c2.3 1.5 4.95 2.4 7.75 2.55v6.2c0 4.7-3 8-7.75 9.75-4.75-1.75-7.75-5.05-7.75-9.75V5.3C7.05 5.15 9.7 4.25 12 2.75z"
        fill={colors.canvasDanger}
      />
      <Path d="M12 7.75v5M12 15.9v.1" stroke={colors.canvasPrimary} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}

/** What could cost the customer their money. */
export const DangerNotice = ({ title, text }: { title: string; text?: string }) => (
  <Box
    flexDirection="row"
    gap="s"
    p="s"
    bg="subduedDanger"
    borderRadius="s"
    accessibilityRole="alert"
    testID="lbl-dapp-danger"
  >
    <SecurityCheckIcon />
    <Box flex={1} gap="xxxs">
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {title}
      </Text>
      {text ? (
        <Text variant="label14" color="inkSecondary">
          {text}
        </Text>
      ) : null}
    </Box>
  </Box>
);
