/*
 * Draws one tilted card and varies it by the colour of its photo, the mouth of its face and what
 * is laid on top. The exported pictures wrap IdentityCard and pass their SVG props through it, so
 * a caller can change the size while the viewBox keeps the proportions. Colours come from the
 * theme.
 */
import { useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * The const assertion keeps 'round' a literal type, which the SVG stroke props require.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The photo is the name of a theme colour, not a picture. Children are drawn after the tilted
 * group, so they lie above the card and stay upright.
 */
type Props = SvgProps & { photo: ColorToken; isSad?: boolean; children?: ReactNode };

/** A tilted identity card whose photo tells how the verification stands. */
function IdentityCard({ photo, isSad = false, children, ...props }: Props) {
  // In SVG y grows downwards: the sad mouth starts at y 66 and bends up towards 61, the other
  // starts at 61 and bends down towards 66.
  const { colors } = useTheme();
  return (
    <Svg width={160} height={110} viewBox="0 0 160 110" fill="none" aria-hidden {...props}>
      <G transform="rotate(-7 80 55)">
        <Rect x={16} y={18} width={128} height={76} rx={10} fill={colors.canvasPrimary} />
        <Rect x={16} y={18} width={128} height={76} rx={10} stroke={colors.inkPrimary} {...pen} />
        <Rect x={28} y={32} width={38} height={48} rx={6} fill={colors[photo]} />
        <Circle cx={40} cy={52} r={2.4} fill={colors.staticLight} />
        <Circle cx={54} cy={52} r={2.4} fill={colors.staticLight} />
        <Path d={isSad ? 'M39 66c4-5 12-5 16 0' : 'M39 61c4 5 12 5 16 0'} stroke={colors.staticLight} {...pen} />
        <Path d="M80 38h50M80 52h38M80 66h46M80 78h22" stroke={colors.lightSecondary} {...pen} opacity={0.7} />
      </G>
      {children}
    </Svg>
  );
}

/** Verify your identity. */
export const KYCIcon = (props: SvgProps) => <IdentityCard photo="productPrimary" {...props} />;

/** The verification was rejected. */
export const VerifyIDReject = (props: SvgProps) => <IdentityCard photo="canvasDanger" isSad {...props} />;

/** Somebody is looking at it. */
export function KYCInProgressIllustration(props: SvgProps) {
  // The handle starts at 133,88, which is 12 right of and 12 below the lens centre at 121,76. That
  // is about 16.97 away, just inside the radius of 17, so the ring drawn later covers the joint.
  const { colors } = useTheme();
  return (
    <IdentityCard photo="inkWarning" {...props}>
      <Path d="m133 88 14 14" stroke={colors.inkWarning} strokeWidth={6} strokeLinecap="round" />
      <Circle cx={121} cy={76} r={17} fill={colors.canvasPrimary} opacity={0.85} />
      <Circle cx={121} cy={76} r={17} stroke={colors.inkPrimary} {...pen} />
    </IdentityCard>
  );
}

/** The data are up to date. */
export function KYCSuccessIcon(props: SvgProps) {
  // The badge is centred at 132,84 with radius 16, and half its stroke adds 1.5: it reaches 149.5
  // across and 101.5 down, inside the 160 by 110 view.
  const { colors } = useTheme();
  return (
    <IdentityCard photo="productPrimary" {...props}>
      <Circle cx={132} cy={84} r={16} fill={colors.successPrimary} stroke={colors.canvasPrimary} strokeWidth={3} />
      <Path d="m125 84 5 5 9-10" stroke={colors.staticLight} {...pen} />
    </IdentityCard>
  );
}
