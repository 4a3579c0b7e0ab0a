/*
 * Holds two drawings in SVG, a page with a warning sign and a group of stars. Their colours come
 * from the theme, so they follow it without a second set of pictures, and both are hidden from
 * screen readers.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/**
 * Where a line needs another width, that is given after the spread, because the later prop wins:
 * the exclamation mark is drawn with 5 and not 2.5.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A page with a warning before it. */
export function UnsafeSitePicture() {
  // Later shapes cover earlier ones, so the warning sign has to stay behind the page in the order
  // of the code.
  const { colors } = useTheme();
  return (
    <Svg width={180} height={124} viewBox="0 0 180 124" fill="none" aria-hidden>
      <Rect x={22} y={14} width={136} height={92} rx={10} fill={colors.canvasSecondary} />
      <Rect x={22} y={14} width={136} height={92} rx={10} stroke={colors.inkPrimary} {...pen} />
      <Path d="M22 36h136" stroke={colors.inkPrimary} {...pen} />
      <Circle cx={36} cy={25} r={3} fill={colors.inkTertiary} />
      <Circle cx={47} cy={25} r={3} fill={colors.inkTertiary} />
      <Path
        d="M83.600 54.500a7.500 7.500 0 0 1 12.800 0l24 42a7.500 7.500 0 0 1-6.400 11.300H66a7.500 7.500 0 0 1-6.400-11.300z"
        fill={colors.canvasWarning}
        stroke={colors.staticDark}
        {...pen}
      />
      <Path d="M90 68v17M90 95v.5" stroke={colors.staticDark} {...pen} strokeWidth={5} />
    </Svg>
  );
}

/** Three stars of different sizes. */
export function StarsPicture() {
  // The stars are one path, so they share a fill and an outline.
  const { colors } = useTheme();
  return (
    <Svg width={67} height={67} viewBox="0 0 67 67" aria-hidden>
      <Path
        d="M27 17c1.800 12 8.700 18.900 20.700 20.700C35.700 39.500 28.800 46.400 27 58.400 25.200 46.400 18.300 39.500 6.300 37.700 18.300 35.900 25.200 29 27 17zM50 7c.9 6 4.300 9.400 10.300 10.300C54.300 18.200 50.900 21.600 50 27.600c-.9-6-4.300-9.400-10.300-10.300C45.700 16.400 49.100 13 50 7zM53 45c.6 3.800 2.800 6 6.600 6.600-3.800.6-6 2.800-6.600 6.600-.6-3.800-2.800-6-6.600-6.600 3.800-.6 6-2.800 6.600-6.600z"
        fill={colors.alertWarning}
        stroke={colors.inkPrimary}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
