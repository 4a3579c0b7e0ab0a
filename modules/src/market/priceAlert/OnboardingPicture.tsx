/*
 * Draws the onboarding illustration: a price line that climbs to a dashed target line, and below
 * it a sample notification that fades in after 400 milliseconds. It takes its colours from the
 * theme and is hidden from screen readers, as it is decoration.
 */
import { useTranslation } from 'packages/i18n';
import { Notification } from 'packages/icons';
import { AnimatedBox, Box, Text, useTheme } from 'packages/tessel-ui';
import { FadeInDown } from 'react-native-reanimated';
import { Circle, Line, Path, Svg } from 'react-native-svg';

/** A price reaches its target, and the notification comes in. */
export function OnboardingPicture() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // In SVG, y grows downwards, so the path rises from 108 to 28. It ends at (240, 28), on the
  // dashed line and at the centre of both circles; to move the target, change all of these
  // together.
  return (
    <Box alignItems="center" aria-hidden>
      <Svg width={280} height={128} viewBox="0 0 280 128" fill="none">
        <Line x1={8} x2={272} y1={28} y2={28} stroke={colors.alertSuccess} strokeWidth={1.5} strokeDasharray="3 5" />
        <Path
          d="M8 108 L44 96 L76 104 L112 76 L144 84 L180 52 L208 60 L240 28"
          stroke={colors.inkTertiary}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={240} cy={28} r={14} fill={colors.alertSuccess} opacity={0.15} />
        <Circle cx={240} cy={28} r={6} fill={colors.alertSuccess} />
      </Svg>
      <AnimatedBox
        entering={FadeInDown.delay(400)}
        flexDirection="row"
        alignItems="center"
        gap="xs"
        px="m"
        py="s"
        borderRadius="s"
        borderWidth={1}
        borderColor="canvasOutline"
        bg="canvasPrimary"
      >
        <Notification width={20} height={20} color={colors.productPrimary} />
        <Text variant="label12" fontFamily="Inter-SemiBold">
          {t('pricealert.onboarding.example')}
        </Text>
      </AnimatedBox>
    </Box>
  );
}
