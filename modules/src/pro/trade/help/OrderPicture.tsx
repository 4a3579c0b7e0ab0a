import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path } from 'react-native-svg';

const line = 'M8 44 C40 20 60 84 96 70 S150 26 184 52 S240 124 312 96';

/** Where on a price's way an order of each kind is filled, and which price it waits for. */
const kinds = {
  limit: { at: [222, 88], waitsFor: 88 },
  market: { at: [8, 44], waitsFor: undefined },
  stop: { at: [155, 41], waitsFor: 41 },
} as const;

export function OrderPicture({ kind }: { kind: keyof typeof kinds }) {
  const { colors } = useTheme();
  const { at, waitsFor } = kinds[kind];
  return (
    <Svg width="100%" height={160} viewBox="0 0 320 140" fill="none" aria-hidden>
      {waitsFor && <Path d={`M0 ${waitsFor}H320`} stroke={colors.inkTertiary} strokeDasharray="4 6" />}
      <Path d={line} stroke={colors.productPrimary} strokeWidth={2} strokeLinecap="round" />
      <Circle cx={at[0]} cy={at[1]} r={7} fill={colors.canvasPrimary} stroke={colors.alertSuccess} strokeWidth={3} />
    </Svg>
  );
}
