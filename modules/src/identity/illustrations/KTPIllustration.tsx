/*
 * Draws a small card icon as a single path in the theme's inkPrimary colour. The evenodd rule
 * keeps the inside of the card's edge empty, because the path holds an outer and an inner outline.
 * The caller's props come last and can replace the size or other defaults.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** An identity card: its edge, its owner, and what is written beside. */
export function KTPIllustration(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={22} height={22} viewBox="0 0 22 22" fill="none" aria-hidden {...props}>
      <Path
        d="M4 3.5h14A2.5 2.5 0 0 1 20.5 6v10a2.5 2.5 0 0 1-2.5 2.5H4A2.5 2.5 0 0 1 1.5 16V6A2.5 2.5 0 0 1 4 3.5zM4 5a1 1 0 0 0-1 1v10a1 1 0 0 0 1 1h14a1 1 0 0 0 1-1V6a1 1 0 0 0-1-1zm3.75 2a2 2 0 1 1 0 4 2 2 0 0 1 0-4zM4.5 14.2c0-1.5 1.4-2.4 3.25-2.4S11 12.7 11 14.2v.3a.5.5 0 0 1-.5.5H5a.5.5 0 0 1-.5-.5zM13.5 8H17a.75.75 0 0 1 0 1.5h-3.5a.75.75 0 0 1 0-1.5zm0 4H17a.75.75 0 0 1 0 1.5h-3.5a.75.75 0 0 1 0-1.5z"
        fill={colors.inkPrimary}
        fillRule="evenodd"
      />
    </Svg>
  );
}
