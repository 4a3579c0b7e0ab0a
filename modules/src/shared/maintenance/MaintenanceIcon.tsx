import { useTheme } from 'packages/tessel-ui';
import Svg, { Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/** A roller that gives a wall its new coat. */
export function MaintenanceIcon(props: SvgProps) {
  const { colors } = useTheme();
  const line = { stroke: colors.inkPrimary, strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={202} height={145} viewBox="0 0 202 145" fill="none" {...props}>
      <Rect x={22} y={14} width={150} height={112} rx={18} fill="#979797" />
      <Rect x={16} y={8} width={150} height={112} rx={18} fill="#25A764" {...line} />
      <Path d="M34 30h66v72H34z" fill={colors.canvasPrimary} opacity={0.28} />
      <G>
        <Rect x={28} y={92} width={78} height={22} rx={8} fill={colors.canvasPrimary} {...line} />
        <Ellipse cx={104} cy={103} rx={5} ry={10} fill="#979797" transform="rotate(19.54 104 103)" />
        <Path d="M110 103h22a8 8 0 0 1 8 8v2a8 8 0 0 1-8 8h-20" {...line} />
        <Path d="M112 114v8" {...line} />
        <Rect x={106} y={120} width={12} height={22} rx={5} fill="#979797" {...line} />
      </G>
    </Svg>
  );
}
