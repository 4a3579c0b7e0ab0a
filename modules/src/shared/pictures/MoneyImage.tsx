/*
 * Draws a fixed picture from overlapping shapes in theme colours; props come last on the Svg, so
 * they override its defaults.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Banknotes on their way into a purse. */
export function MoneyImage(props: SvgProps) {
  // Later shapes cover earlier ones, so their order matters: the purse's body starts at y 78 and
  // hides the lower end of the first note, which before its tilt reaches 14 + 84 = 98. Each note
  // turns about its own middle, for the first 40 + 26 = 66 and 14 + 42 = 56; move a note and its
  // origin has to move along.
  const { colors } = useTheme();
  const line = { ...pen, stroke: colors.inkPrimary };
  return (
    <Svg width={145} height={162} viewBox="0 0 145 162" fill="none" aria-hidden {...props}>
      <Circle cx={72} cy={84} r={64} fill={colors.subduedProduct} />
      <Rect
        x={40}
        y={14}
        width={52}
        height={84}
        rx={6}
        fill={colors.subduedSuccess}
        {...line}
        rotation={-8}
        originX={66}
        originY={56}
      />
      <Rect
        x={56}
        y={20}
        width={52}
        height={84}
        rx={6}
        fill={colors.canvasPrimary}
        {...line}
        rotation={6}
        originX={82}
        originY={62}
      />
      <Path d="M84 44c6 5 6 13 0 18-6-5-6-13 0-18Z" fill={colors.productPrimary} />
      <Rect x={20} y={78} width={104} height={66} rx={12} fill={colors.canvasPrimary} {...line} />
      <Path d="M20 98h104" {...line} opacity={0.5} />
      <Rect x={92} y={102} width={40} height={22} rx={11} fill={colors.productPrimary} {...line} />
      <Circle cx={104} cy={113} r={3.5} fill={colors.staticLight} />
    </Svg>
  );
}
