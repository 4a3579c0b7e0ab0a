/*
 * Draws a small decorative chart for one side, hidden from screen readers: a price line that ends
 * in a dot on a dashed target.
 */
import { useTheme } from 'packages/tessel-ui';
import { Circle, Line, Path, Svg } from 'react-native-svg';
import type { LimitOrderSide } from '../api';

const paths = {
  buy: 'M8 30 L40 22 L64 40 L92 34 L124 66 L150 58 L174 88',
  sell: 'M8 84 L40 90 L64 70 L92 76 L124 46 L150 54 L174 24',
};
/**
 * Must equal the last y of the path above, or the dot leaves the line's end. In SVG y grows
 * downwards, so 88 is a low price and 24 a high one.
 */
const targets = { buy: 88, sell: 24 };

/** A price on its way to the line that the customer has drawn. */
export function TargetPicture({ side }: { side: LimitOrderSide }) {
  const { colors } = useTheme();
  const y = targets[side];
  const color = side === 'buy' ? colors.productPrimary : colors.alertDanger;
  return (
    <Svg width={200} height={112} viewBox="0 0 200 112" fill="none" aria-hidden>
      <Line x1={8} x2={192} y1={y} y2={y} stroke={color} strokeWidth={1.5} strokeDasharray="3 5" />
      <Path d={paths[side]} stroke={colors.inkTertiary} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
      <Circle cx={174} cy={y} r={14} fill={color} opacity={0.15} />
      <Circle cx={174} cy={y} r={6} fill={color} />
    </Svg>
  );
}
