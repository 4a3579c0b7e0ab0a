/*
 * Draws an envelope in front of a round background, with a badge at its lower right corner. One
 * flag switches the picture between two states, changing the background, the outline colour and
 * the sign in the badge together: a tick when verified, an exclamation mark when not.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/**
 * The drawing is laid out on 300 by 240, so a height of 0.8 times the width fills the given space
 * without empty margins.
 */
type Props = { width: number; height: number; isVerified?: boolean };

/** An envelope on a line; the mark on it tells whether the address is verified. */
export function MailIllustration({ width, height, isVerified = false }: Props) {
  const { colors } = useTheme();
  // Colours the envelope's outline and the badge alike.
  const mark = isVerified ? colors.alertSuccess : colors.productPrimary;
  return (
    <Svg width={width} height={height} viewBox="0 0 300 240" fill="none" aria-hidden>
      <Circle cx={150} cy={116} r={96} fill={isVerified ? colors.subduedSuccess : colors.subduedProduct} />
      <Rect
        x={78}
        y={72}
        width={144}
        height={100}
        rx={12}
        fill={colors.canvasElevation}
        stroke={mark}
        strokeWidth={2.5}
      />
      <Path
        d="m82 80 60 48a13 13 0 0 0 16 0l60-48"
        stroke={mark}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={222} cy={166} r={22} fill={mark} />
      <Path
        d={isVerified ? 'm212 166 7 7 13-14' : 'M222 155v13m0 8v.5'}
        stroke={colors.staticLight}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M54 212h192" stroke={colors.outline} strokeWidth={2.5} strokeLinecap="round" />
    </Svg>
  );
}
