/*
 * Draws a person holding a card beside the face, as the example shown until a selfie exists. The
 * shapes are painted from back to front: shoulders, neck, face, hair, then the card and last the
 * hand that holds it. Colours come from the theme, and screen readers skip the drawing.
 */
import { useTheme } from 'packages/tessel-ui';
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * `as const` keeps 'round' a literal type, as the stroke props require.
 */
const pen = { strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Shows how: the whole face, and the card beside it with nothing on top. It takes the room that the button leaves. */
export function SelfieGuide() {
  const { colors } = useTheme();
  const line = { stroke: colors.inkSecondary, ...pen };
  // The absolute fill takes the drawing out of the layout, so it adds no height and the parent
  // must have a size of its own. The view box of 343 by 458 has the same proportions as the photo
  // in the deletion preview. The card's parts share one group, so that its photo and lines tilt
  // with it.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 343 458" aria-hidden style={StyleSheet.absoluteFill}>
      <Rect width={343} height={458} rx={8} fill={colors.canvasSecondary} />
      <G fill={colors.canvasPrimary}>
        <Path d="M20 458c4-82 46-116 112-124 66 8 108 42 112 124Z" {...line} />
        <Path d="M108 286v40c0 18 48 18 48 0v-40Z" {...line} />
        <Path d="M72 198c0-50 24-78 60-78s60 28 60 78-24 104-60 104-60-54-60-104Z" {...line} />
      </G>
      <Path
        d="M70 200c-8-70 24-104 62-104s72 30 62 104c-8-32-26-50-40-54-24 14-66 10-84 54Z"
        fill={colors.inkSecondary}
      />
      <Circle cx={110} cy={208} r={4} fill={colors.inkSecondary} />
      <Circle cx={154} cy={208} r={4} fill={colors.inkSecondary} />
      <Path d="M112 254c12 10 28 10 40 0" {...line} fill="none" />
      <G transform="rotate(6 256 262)">
        <Rect
          x={196}
          y={222}
          width={124}
          height={80}
          rx={8}
          fill={colors.canvasPrimary}
          stroke={colors.productPrimary}
          {...pen}
        />
        <Rect x={208} y={236} width={32} height={42} rx={4} fill={colors.productPrimary} />
        <Path d="M252 240h54M252 254h40M252 268h48M208 290h60" stroke={colors.lightSecondary} {...pen} />
      </G>
      <Path
        d="M286 458c8-40 6-84-6-112-6-14-2-24 8-30l-4-26c-2-12 14-14 18-4l16 40c10 26 12 80 8 132Z"
        fill={colors.canvasPrimary}
        {...line}
      />
    </Svg>
  );
}
