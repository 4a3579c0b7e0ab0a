/*
 * Draws a white clock on two circles in the theme's success colours. The caller's props come after
 * the defaults and win, so another size is possible, and the viewBox scales the drawing to it.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/** A clock: somebody is on it. */
export function ProcessIcon(props: SvgProps) {
  const { colors } = useTheme();
  const white = {
    stroke: colors.staticLight,
    strokeWidth: 4.15,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  // All circles share the centre of the 169 by 120 box, 84.5 and 60. The hands run from 10.5 above
  // it down to the centre, then 8 to the right.
  return (
    <Svg width={169} height={120} viewBox="0 0 169 120" fill="none" aria-hidden {...props}>
      <Circle cx={84.5} cy={60} r={49.8} fill={colors.subduedSuccess} />
      <Circle cx={84.5} cy={60} r={40.2} fill={colors.successPrimary} />
      <Circle cx={84.5} cy={60} r={18.8} {...white} />
      <Path d="M84.5 49.5V60h8" {...white} />
    </Svg>
  );
}
