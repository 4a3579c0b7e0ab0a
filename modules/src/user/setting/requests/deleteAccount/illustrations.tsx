/*
 * Draws two pictures for the account deletion screens as inline vector shapes. Their colours come
 * from the current theme, so they follow it without image files. Both are hidden from screen
 * readers, so no information may rest on them alone.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * `as const` keeps 'round' a literal type, which the stroke props ask for; a plain string would
 * not fit them.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A paper plane that has left its circle. */
export function Goodbye() {
  const { colors } = useTheme();
  // The height is fixed while the width follows the parent. The view box keeps its proportions, so
  // a wider parent centres the drawing instead of stretching it.
  return (
    <Svg width="100%" height={245} viewBox="0 0 343 245" fill="none" aria-hidden>
      <Circle cx={132} cy={142} r={84} stroke={colors.canvasOutline} {...pen} />
      <Circle cx={132} cy={142} r={52} fill={colors.canvasSecondary} />
      <Path
        d="M92 196c28 16 74 8 74-22s-44-26-38 2 62 26 96-34"
        stroke={colors.inkTertiary}
        strokeDasharray="2 9"
        {...pen}
      />
      <G stroke={colors.inkPrimary} {...pen}>
        <Path d="m208 96 98-56-36 100-24-26Z" fill={colors.canvasPrimary} />
        <Path d="m246 114 60-74-80 60 4 36Z" fill={colors.productPrimary} />
        <Path d="m230 136 16-22" />
      </G>
    </Svg>
  );
}

/** Banknotes under a coin: there is still money here. */
export function Rupiah() {
  const { colors } = useTheme();
  const line = { stroke: colors.inkPrimary, ...pen };
  // Later shapes cover earlier ones: the tilted note, the straight note, then the coin. The tilt
  // turns about the first note's own centre, x 48 + 170 / 2 = 133 and y 30 + 92 / 2 = 76, so
  // moving that note means changing the rotation too.
  return (
    <Svg width={280} height={160} viewBox="0 0 280 160" fill="none" aria-hidden>
      <Rect
        x={48}
        y={30}
        width={170}
        height={92}
        rx={10}
        fill={colors.canvasSecondary}
        transform="rotate(-8 133 76)"
        {...line}
      />
      <Rect x={48} y={38} width={170} height={92} rx={10} fill={colors.canvasPrimary} {...line} />
      <Path
        d="M133 84c0-16 12-24 24-24 0 16-8 24-24 24Zm0 0c16 0 24 12 24 24-16 0-24-8-24-24Zm0 0c0 16-12 24-24 24 0-16 8-24 24-24Zm0 0c-16 0-24-12-24-24 16 0 24 8 24 24Z"
        fill={colors.subduedProduct}
        stroke={colors.productPrimary}
        {...pen}
      />
      <Path d="M64 56h14M64 112h14M188 56h14M188 112h14" {...line} />
      <Circle cx={214} cy={112} r={30} fill={colors.canvasWarning} {...line} />
      <Path
        d="M204 124v-22h7a7 7 0 0 1 0 14h-7m7 0 6 8m7 6v-18m0 2c10-4 12 11 0 9"
        stroke={colors.staticDark}
        {...pen}
      />
    </Svg>
  );
}
