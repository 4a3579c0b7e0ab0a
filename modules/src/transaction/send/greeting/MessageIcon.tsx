/*
 * Draws an outline icon that marks the place of a card's missing picture.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A sheet with a pen. */
export function MessageIcon({ color, ...props }: SvgProps) {
  // The colour is taken out of the props because it paints the stroke. Without one, the theme's
  // main ink is used.
  const { colors } = useTheme();
  return (
    <Svg width={21} height={23} viewBox="0 0 21 23" fill="none" {...props}>
      <Path
        d="M12 1.5H3.5A2 2 0 0 0 1.5 3.5v16a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2v-6M5 12h3.5M5 16.5h7M9.5 8.8l7.6-7.2a1.4 1.4 0 0 1 2 2L12 11.2l-3 .8z"
        stroke={color ?? colors.inkPrimary}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
