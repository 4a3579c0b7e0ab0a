/*
 * Draws the three pictures of the guide as SVG in the colours of the theme. Each picture puts its
 * shapes into a shared scene with a round background and takes its strokes from a shared set of
 * pens. Shapes are painted in the order they are written, so a later one covers an earlier one.
 */
import { useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Svg, Text } from 'react-native-svg';

function usePens() {
  const { colors } = useTheme();
  // `as const` keeps "round" a literal type, which the stroke props ask for.
  const line = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return {
    colors,
    ink: { ...line, stroke: colors.inkPrimary },
    product: { ...line, stroke: colors.productPrimary },
  };
}

/**
 * The disc reaches from 2 to 178 of the 180 units in height. The picture is hidden from screen
 * readers.
 */
function Scene({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Svg width={240} height={180} viewBox="0 0 240 180" fill="none" aria-hidden>
      <Circle cx={120} cy={90} r={88} fill={colors.subduedProduct} />
      {children}
    </Svg>
  );
}

/**
 * `x` and `y` are the centre: the circles are drawn around the origin and the group moves them.
 * The text sits on its baseline, so `y={6}` lowers it to look centred.
 */
function Coin({ x, y, name }: { x: number; y: number; name: string }) {
  const { colors, product } = usePens();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={32} fill={colors.canvasPrimary} {...product} />
      <Circle r={25} stroke={colors.productPrimary} strokeWidth={1} strokeDasharray="2 4" />
      <Text
        y={6}
        fontSize={17}
        fontFamily="Inter-SemiBold"
        fontWeight="600"
        textAnchor="middle"
        fill={colors.inkPrimary}
      >
        {name}
      </Text>
    </G>
  );
}

/** Rupiah that turns into a token. */
export function OnboardingIDRT1() {
  // The coins end at 66 + 32 = 98 and begin at 174 - 32 = 142; the arrow fills the gap from 108 to
  // 130.
  const { ink } = usePens();
  return (
    <Scene>
      <Coin x={66} y={90} name="Rp" />
      <Path d="M108 90h22m-8-8 8 8-8 8" {...ink} />
      <Coin x={174} y={90} name="IDRT" />
    </Scene>
  );
}

/** The token on its way to somebody's wallet. */
export function Onboarding2Icon() {
  // The coin comes last because it reaches to 88 + 32 = 120 and has to lie over the wallet's edge
  // at 106.
  const { colors, ink, product } = usePens();
  return (
    <Scene>
      <Rect x={106} y={58} width={92} height={72} rx={12} fill={colors.canvasPrimary} {...ink} />
      <Path d="M198 82h-24a12 12 0 0 0 0 24h24z" fill={colors.canvasPrimary} {...ink} />
      <Circle cx={175} cy={94} r={2.5} fill={colors.inkPrimary} />
      <Path d="M30 74h24m-34 18h30m-16 18h20" {...product} />
      <Coin x={88} y={92} name="IDRT" />
    </Scene>
  );
}

/** A receipt: what is sent, and the fee. */
export function Onboarding3Icon() {
  // The torn edge takes six steps of 14, which add up to the width of 84 and lead back to the left
  // side. The badge in the corner is a percent sign, made of a slash and two dots.
  const { colors, ink, product } = usePens();
  return (
    <Scene>
      <Path d="M78 32h84v116l-14-9-14 9-14-9-14 9-14-9-14 9z" fill={colors.canvasPrimary} {...ink} />
      <Path d="M94 56h30m-30 18h22" {...ink} />
      <Path d="M94 96h52" stroke={colors.inkTertiary} strokeWidth={1.5} strokeDasharray="2 5" />
      <Path d="M94 114h14m20 0h18" {...product} />
      <Circle cx={166} cy={62} r={20} fill={colors.productPrimary} />
      <Path d="m159 69 14-14" stroke={colors.staticLight} strokeWidth={2.5} strokeLinecap="round" />
      <Circle cx={160} cy={56} r={2.5} fill={colors.staticLight} />
      <Circle cx={172} cy={68} r={2.5} fill={colors.staticLight} />
    </Scene>
  );
}
