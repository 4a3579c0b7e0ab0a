import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path } from 'react-native-svg';

const R = 38;
const RING = [
  [0, -R],
  [R, 0],
  [0, R],
  [-R, 0],
] as const;
const PETAL = `M0 0A${R} ${R} 0 0 1 ${R} ${-R}A${R} ${R} 0 0 1 0 0Z`;

/** One tile of the kawung: four petals, one of them in bloom. It stands where nothing is yet. */
export function Petals({ size = 154 }: { size?: number }) {
  const { colors } = useTheme();
  return (
    <Svg width={size} height={size} viewBox="-77 -77 154 154" fill="none" aria-hidden>
      {RING.map(([cx, cy]) => (
        <Circle key={`${cx} ${cy}`} cx={cx} cy={cy} r={R} stroke={colors.outline} strokeWidth={1.25} />
      ))}
      {[90, 180, 270].map((turn) => (
        <Path key={turn} d={PETAL} transform={`rotate(${turn})`} stroke={colors.inkTertiary} strokeWidth={1.25} />
      ))}
      <Path d={PETAL} fill={colors.subduedProduct} stroke={colors.productPrimary} strokeWidth={1.75} />
    </Svg>
  );
}
