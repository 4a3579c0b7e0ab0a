/*
 * Strokes the same curve twice, 3 units apart, in the given colour or else the theme's
 * inkTertiary, and hides the drawing from screen readers.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path } from 'react-native-svg';

/** Two waves: about as much. */
export function EqualsIcon({ color }: { color?: string }) {
  const { colors } = useTheme();
  return (
    <Svg width={10} height={6} viewBox="0 0 10 6" fill="none" aria-hidden>
      <Path
        d="M1 1.8c1.3-1.2 2.7-1.2 4 0s2.7 1.2 4 0M1 4.8c1.3-1.2 2.7-1.2 4 0s2.7 1.2 4 0"
        stroke={color ?? colors.inkTertiary}
        strokeLinecap="round"
      />
    </Svg>
  );
}
