import { useTranslation } from 'packages/i18n';
import { AnimatedBox, Box, Text, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { useWindowDimensions } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

const arrow = {
  borderLeftWidth: 12,
  borderRightWidth: 12,
  borderTopWidth: 10,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
} as const;

// Left to the platform: moved from script, it would keep a browser busy with every page that lies beneath.
const floating = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: -4 }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Points a customer who has not traded yet to the Market tab. */
export function MarketOnboardingTooltip() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The third of four tabs lies right of the middle, and the bubble must not run off the screen there.
  const maxWidth = 0.75 * useWindowDimensions().width - 8;
  const isCalm = useReducedMotion();
  return (
    <AnimatedBox
      position="absolute"
      bottom={40}
      width={300}
      alignItems="center"
      style={!isCalm && floating}
      pointerEvents="none"
    >
      <Box
        bg="darkPrimary"
        borderRadius="s"
        px="s"
        py="s"
        maxWidth={maxWidth}
        {...createTestProps('onboarding-market-screen-tooltip')}
      >
        <Text variant="label12" color="staticLight" textAlign="center">
          {t('home.tooltip.market')}
        </Text>
      </Box>
      <Box style={[arrow, { borderTopColor: colors.darkPrimary }]} />
    </AnimatedBox>
  );
}
