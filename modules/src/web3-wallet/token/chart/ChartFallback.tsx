/*
 * Draws a fixed wavy area, stretched to the full width and the given height, and hides it from
 * screen readers.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path } from 'react-native-svg';

/** Stands where no line can be drawn. */
export function ChartFallback({ height = 150 }: { height?: number }) {
  const { colors } = useTheme();
  return (
    <Svg width="100%" height={height} viewBox="0 0 360 150" preserveAspectRatio="none" aria-hidden>
      <Path
        d="M0 112C30 108 40 74 72 78s42 40 74 30 38-66 72-62 40 44 70 36 44-50 72-54V150H0Z"
        fill={colors.canvasSecondary}
      />
    </Svg>
  );
}
