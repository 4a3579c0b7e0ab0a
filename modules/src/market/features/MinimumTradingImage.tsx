/*
 * A drawing in the colours of the theme. Both slices are a sixth of the circle of radius 36: the
 * first covers the place it was cut from, the second is the same shape moved 5 right and 8 up.
 * Change them together.
 */
import { useTheme } from 'packages/tessel-ui';
import { Circle, Path, Svg } from 'react-native-svg';

/** A coin, and the slice of it that is enough. */
export function MinimumTradingImage() {
  const { colors } = useTheme();
  return (
    <Svg width={96} height={96} viewBox="0 0 96 96" fill="none" aria-hidden>
      <Circle cx={46} cy={50} r={36} fill={colors.canvasSecondary} stroke={colors.outline} strokeWidth={1.5} />
      <Circle cx={46} cy={50} r={27} stroke={colors.outline} strokeWidth={1.5} />
      <Path d="M46 50V14a36 36 0 0 1 31.2 18z" fill={colors.canvasElevation} />
      <Path d="M51 42V6a36 36 0 0 1 31.2 18z" fill={colors.productPrimary} />
    </Svg>
  );
}
