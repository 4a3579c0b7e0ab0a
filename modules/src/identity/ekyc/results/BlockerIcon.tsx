/*
 * Draws a fixed 160 by 130 picture of a padlock with a small clock over its lower right corner,
 * coloured from the current theme. Later shapes paint over earlier ones, so the clock has to stay
 * after the lock.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/**
 * A strokeWidth written after the spread wins: the shackle is drawn at 5, the body at 2.5.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A lock with a clock: not now, but later. */
export function BlockerIcon() {
  const { colors } = useTheme();
  return (
    <Svg width={160} height={130} viewBox="0 0 160 130" fill="none" aria-hidden>
      <Path d="M58 58V40c0-30 44-30 44 0v18" stroke={colors.inkPrimary} {...pen} strokeWidth={5} />
      <Rect
        x={42}
        y={56}
        width={76}
        height={60}
        rx={10}
        fill={colors.productPrimary}
        stroke={colors.inkPrimary}
        {...pen}
      />
      <Circle cx={80} cy={80} r={7} fill={colors.staticLight} />
      <Path d="M80 86v12" stroke={colors.staticLight} {...pen} strokeWidth={5} />
      <Circle cx={118} cy={104} r={18} fill={colors.canvasPrimary} stroke={colors.inkPrimary} {...pen} />
      <Path d="M118 94v10l7 5" stroke={colors.inkPrimary} {...pen} />
    </Svg>
  );
}
