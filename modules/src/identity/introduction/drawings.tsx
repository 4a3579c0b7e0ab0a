/*
 * Two decorative SVG drawings that take their colours from the theme. Both are hidden from
 * assistive technology and spread the caller's props last, so a caller can override the size while
 * the viewBox scales the shapes to it.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Shared by the stroked shapes, which add only their own colour.
 */
const pen = { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A tilted identity card with a friendly face. */
export function KYCIntroIcon(props: SvgProps) {
  const { colors } = useTheme();
  // Later shapes cover earlier ones: the faded rectangle comes first and lies 5 right of and 6
  // below the card, so only its edge shows, like a shadow.
  return (
    <Svg width={157} height={107} viewBox="0 0 157 107" fill="none" aria-hidden {...props}>
      <G transform="rotate(-8 78 53)">
        <Rect x={27} y={24} width={108} height={68} rx={9} fill={colors.inkTertiary} opacity={0.6} />
        <Rect
          x={22}
          y={18}
          width={108}
          height={68}
          rx={9}
          fill={colors.canvasPrimary}
          stroke={colors.inkPrimary}
          {...pen}
        />
        <Rect x={31} y={28} width={36} height={48} rx={5} fill={colors.productPrimary} />
        <Circle cx={43} cy={48} r={2.2} fill={colors.canvasPrimary} />
        <Circle cx={55} cy={48} r={2.2} fill={colors.canvasPrimary} />
        <Path d="M42 56c3.5 4.5 10.5 4.5 14 0" stroke={colors.canvasPrimary} {...pen} />
        <Path d="M77 34h43M77 46h32M77 58h38M77 70h20" stroke={colors.inkTertiary} {...pen} opacity={0.6} />
      </G>
      <Path d="M12 20 5 15M20 11l-3-8M146 88l7 5M138 97l3 7" stroke={colors.inkTertiary} {...pen} />
    </Svg>
  );
}

/**
 * Narrows the colour to a plain string, which the path's fill takes.
 */
type SparkleProps = Omit<SvgProps, 'color'> & { color?: string };

/** What shines when all is done. */
export function SparkleIcon({ color, ...props }: SparkleProps) {
  // An empty colour counts as none and falls back to the theme's ink.
  const { colors } = useTheme();
  return (
    <Svg width={18} height={20} viewBox="0 0 18 20" fill="none" aria-hidden {...props}>
      <Path
        d="M7 5c.7 4.3 1.7 5.3 6.5 6.5C8.7 12.7 7.7 13.7 7 18.5c-.7-4.8-1.7-5.8-6.5-7C5.3 10.3 6.3 9.3 7 5zM14 1c.35 2.2.9 2.75 3.25 3.25C14.9 4.75 14.35 5.3 14 7.5c-.35-2.2-.9-2.75-3.25-3.25C13.1 3.75 13.65 3.2 14 1z"
        fill={color || colors.inkPrimary}
      />
    </Svg>
  );
}
