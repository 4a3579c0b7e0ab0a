import { useTranslation } from 'packages/i18n';
import { AnimatedBox, Box, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { useEffect } from 'react';
import {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Points a customer who has not traded yet to the Market tab. */
export function MarketOnboardingTooltip() {
  const { t } = useTranslation();
  const offset = useSharedValue(0);
  useEffect(() => {
    offset.value = withRepeat(
      withTiming(-4, { duration: 1000, easing: Easing.inOut(Easing.ease), reduceMotion: ReduceMotion.System }),
      -1,
      true,
    );
  }, [offset]);
  const floating = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  return (
    <AnimatedBox position="absolute" bottom={40} width={300} alignItems="center" style={floating} pointerEvents="none">
      <Box bg="darkPrimary" borderRadius="s" px="m" py="s" {...createTestProps('onboarding-market-screen-tooltip')}>
        <Text variant="label12" color="staticLight" textAlign="center">
          {t('home.tooltip.market')}
        </Text>
      </Box>
      <Box width={12} height={12} mt={-6} bg="darkPrimary" style={{ transform: [{ rotate: '45deg' }] }} />
    </AnimatedBox>
  );
}
