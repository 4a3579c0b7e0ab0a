/*
 * Draws a coloured strip over the top edge of its parent, with a paler gleam running across it.
 * With reduced motion only the plain strip is left.
 */
import { useTranslation } from 'packages/i18n';
import { useTheme } from 'packages/tessel-ui';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

const gleam = {
  '0%': { transform: [{ translateX: '-100%' }] },
  '100%': { transform: [{ translateX: '250%' }] },
} as const;

/** A thin line across the top of its parent while the data below is refreshed. */
export function LoadingLine({ color, style, ...props }: ViewProps & { color?: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isCalm = useReducedMotion();
  return (
    <View
      accessibilityRole="progressbar"
      aria-label={t('loading.general')}
      {...props}
      style={[styles.line, { backgroundColor: color ?? colors.productPrimary }, style]}
    >
      {!isCalm && (
        <Animated.View
          style={[
            styles.gleam,
            { backgroundColor: colors.canvasPrimary },
            {
              animationName: gleam,
              animationDuration: 1400,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'ease-in-out',
            },
          ]}
        />
      )}
    </View>
  );
}

/**
 * The absolute position keeps the line from pushing the content down.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, left: 0, right: 0, height: 3, overflow: 'hidden' },
  gleam: { width: '40%', height: 3, opacity: 0.6 },
});
