/*
 * Draws the brand's arch in two forms: as an app icon with a gradient on a rounded square, or in
 * one colour on a small bordered tile. `DovraLogo` picks the form and the colours, and both forms
 * use the same path.
 */
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { Box, useTheme } from 'packages/tessel-ui';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';

/** The arch of the app's icon, on a grid of 24. */
const ARCH =
  'M5 3h6.2a9 9 0 0 1 0 18H5a1.5 1.5 0 0 1-1.5-1.5V4.5A1.5 1.5 0 0 1 5 3zM7.6 16.7c4.9.7 8.7-3.1 8.5-8.9-4.9-.7-8.7 3.1-8.5 8.9z';

function AppIcon({ fill, ...props }: SvgProps) {
  // Gives each icon a gradient of its own, as SVG ids are shared by a whole web page. The
  // characters that `useId` puts around its value are dropped to keep the `url(#…)` reference
  // simple.
  const id = useId().replace(/\W/g, '');
  return (
    <Svg width={24} height={24} viewBox="0 0 40 40" fill="none" aria-hidden {...props}>
      <Rect width={40} height={40} rx={8} fill={fill} />
      <Rect
        x={0.25}
        y={0.25}
        width={39.5}
        height={39.5}
        rx={7.75}
        stroke="#020203"
        strokeOpacity={0.2}
        strokeWidth={0.5}
      />
      <Path transform="translate(5 5) scale(1.27)" d={ARCH} fill={`url(#${id})`} fillRule="evenodd" />
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor="#0A68F4" />
          <Stop offset="1" stopColor="#3DFFB9" />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}

/**
 * `fill` is the colour of the square, and one in the props would replace it.
 */
export const DovraRetailLogo = (props: SvgProps) => <AppIcon fill="#fff" {...props} />;
export const DovraProLogo = (props: SvgProps) => <AppIcon fill="#020203" {...props} />;

type Props = Omit<SvgProps, 'width' | 'height'> & {
  variant?: string;
  isAppIcon?: boolean;
  /**
   * Numbers only, where `SvgProps` would also take strings such as "50%": the tile subtracts from
   * them.
   */
  width?: number;
  height?: number;
};

/** Tells the retail exchange from Pro: by its initial on a tile, or by the icon of its app. */
export function DovraLogo({ variant, isAppIcon = false, width = 40, height = 40, ...props }: Props) {
  const { colors } = useTheme();
  // Every other variant, and none at all, is drawn as Pro.
  const isRetail = variant === FeaturesSwitcherMode.RETAIL;
  if (isAppIcon) {
    const Icon = isRetail ? DovraRetailLogo : DovraProLogo;
    return <Icon width={width} height={height} {...props} />;
  }
  // At 40 the drawing is 38 wide, about what the border leaves. It is pushed 3 below the lower
  // edge and cut off there, but the arch stays whole: it ends at 21 of 24, which leaves about 4.75
  // empty beneath it.
  return (
    <Box
      width={width}
      height={height}
      borderWidth={0.8}
      borderColor="canvasOutline"
      borderRadius="xxs"
      bg={isRetail ? 'staticLight' : 'black'}
      overflow="hidden"
      alignItems="center"
      justifyContent="flex-end"
      aria-hidden
    >
      <Svg width={width - 2} height={height - 2} viewBox="0 0 24 24" style={{ marginBottom: -3 }}>
        <Path d={ARCH} fill={isRetail ? colors.primaryPrimary : colors.staticLight} fillRule="evenodd" />
      </Svg>
    </Box>
  );
}
