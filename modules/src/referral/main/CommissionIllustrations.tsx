/*
 * Draws three small line pictures as vectors in the theme's product colour. A shared component
 * sets the canvas and the stroke, and each exported picture hands it one path along with the
 * caller's props.
 */
import { useTheme } from 'packages/tessel-ui';
import { Path, Svg, type SvgProps } from 'react-native-svg';

/**
 * The props are spread after the defaults, so a caller can pass width and height of 56 and get the
 * picture at twice its size from the same 28-unit view box. The lines are taken out first and do
 * not reach Svg.
 */
function Drawing({ lines, ...props }: SvgProps & { lines: string }) {
  const { colors } = useTheme();
  return (
    <Svg width={28} height={28} viewBox="0 0 28 28" fill="none" aria-hidden {...props}>
      <Path d={lines} stroke={colors.productPrimary} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/**
 * Each head is made of two half circles, since a single arc cannot end where it starts.
 */
const FRIENDS =
  'M5.5 9.5a3.5 3.5 0 0 0 7 0 3.5 3.5 0 0 0-7 0zM15.5 9.5a3.5 3.5 0 0 0 7 0 3.5 3.5 0 0 0-7 0zM2.5 22.5c.4-4 2.8-6.2 6.5-6.2 2.1 0 3.8.7 5 2 1.2-1.3 2.9-2 5-2 3.7 0 6.1 2.2 6.5 6.2';
/** Two people side by side. */
export const CommissionIllustration1 = (props: SvgProps) => <Drawing {...props} lines={FRIENDS} />;

const COIN =
  'M3 15.5a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM14.2 12.8c-.4-1-1.4-1.6-2.7-1.6-1.6 0-2.7.8-2.7 2.1 0 2.9 5.5 1.5 5.5 4.4 0 1.3-1.2 2.1-2.8 2.1-1.4 0-2.5-.6-2.9-1.7M11.5 9.7v1.5M11.5 19.8v1.5M14 4.2a10.5 10.5 0 0 1 10.8 13';
/** A coin, and an arc behind it. */
export const CommissionIllustration2 = (props: SvgProps) => <Drawing {...props} lines={COIN} />;

/**
 * The last two strokes are only 0.01 long; with round caps and a width of 2 they appear as dots on
 * both sides of the slash.
 */
const BADGE =
  'M14 3.8A4.4 4.4 0 0 1 21.2 6.8A4.4 4.4 0 0 1 24.2 14A4.4 4.4 0 0 1 21.2 21.2A4.4 4.4 0 0 1 14 24.2A4.4 4.4 0 0 1 6.8 21.2A4.4 4.4 0 0 1 3.8 14A4.4 4.4 0 0 1 6.8 6.8A4.4 4.4 0 0 1 14 3.8zM10.5 17.5l7-7M10 11h.01M18 17h.01';
/** A badge with a sign for per cent. */
export const CommissionIllustration3 = (props: SvgProps) => <Drawing {...props} lines={BADGE} />;
