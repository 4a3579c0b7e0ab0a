/*
 * Draws a cactus as an SVG in the colours of the current theme. Later shapes paint over earlier
 * ones, so their order matters. The caller's props are spread last on `Svg` and can replace the
 * default size, while the `viewBox` scales the drawing along.
 */
import { useTheme } from 'packages/tessel-ui';
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

/**
 * The trunk is 32 wide, from 54 to 86, with a half circle of radius 16 on top, and stands on the
 * ground line at 88.
 */
const BODY = 'M54 88V36a16 16 0 0 1 32 0v52z';
/**
 * Both arms end at the trunk's edges, 54 and 86, and are drawn first so that its outline covers
 * the joints.
 */
const ARMS =
  'M54 70h-5a13 13 0 0 1-13-13v-7a5 5 0 0 1 10 0v7a3 3 0 0 0 3 3h5zM86 60h5a13 13 0 0 0 13-13v-9a5 5 0 0 0-10 0v9a3 3 0 0 1-3 3h-5z';

/** A patient cactus for empty lists. */
export function CactusEmptyStateIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={141} height={100} viewBox="0 0 141 100" fill="none" {...props}>
      <Path d="M54 88h32l38-11c4-1.2 2.6-5-1.6-4.6L86 77z" fill={colors.inkPrimary} opacity={0.2} />
      <G stroke={colors.inkPrimary} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        <Path d={ARMS} fill={colors.canvasSecondary} />
        <Path d={BODY} fill={colors.canvasPrimary} />
        <Path d="M30 88h82" />
      </G>
      <Path d="M76 87.1V30q9 3 9 10v47.1z" fill={colors.canvasSecondary} />
      <G stroke={colors.inkPrimary} strokeWidth={1.75} strokeLinecap="round">
        <Path d="M60 74v6M70 78v6M80 72v6" />
      </G>
      <G stroke={colors.inkTertiary} strokeWidth={2.5} strokeLinecap="round">
        <Path d="M62.5 42v4M77.5 42v4M67 52.5q3 2.5 6 0" />
      </G>
      <Path
        d="M70 20c-8 1-13-3-14-10 8-1 13 3 14 10zM70 20c0-7 4-11 11-12 1 7-3 12-11 12z"
        fill={colors.alertSuccess}
      />
    </Svg>
  );
}
