/*
 * Draws the two pictures of the deposit or trade banner in colours of the theme, apart from one
 * fixed orange. Props come after the shared frame, so the banner's 60 by 60 replaces 56 by 56
 * while the viewBox scales the paths.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

const frame = { width: 56, height: 56, viewBox: '0 0 56 56', fill: 'none', 'aria-hidden': true };
/**
 * Without as const 'round' would widen to string, which the stroke props don't accept.
 */
const pen = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A banknote and a coin: rupiah to come. */
export function MoneyIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg {...frame} {...props}>
      <G {...pen} stroke={colors.inkPrimary} fill={colors.canvasPrimary}>
        <Path d="M5 17c8-5 16 4 24 0s14-5 22-1v22c-8-4-14-3-22 1s-16-5-24 0z" />
        <Circle cx={28} cy={28} r={6.5} />
        <Circle cx={43} cy={42} r={8} />
      </G>
      <G {...pen} stroke={colors.inkTertiary} strokeOpacity={0.4}>
        <Path d="M10 22v10M46 21v9M28 25v6M43 38v8M40 42h6" />
      </G>
    </Svg>
  );
}

/**
 * Fills the rear disc of the coin; the front one, shifted by 3 and 2, is painted later and leaves
 * a crescent of it as the edge.
 */
const ORANGE = '#F78B1A';

/** A coin to buy. */
export function CryptoIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg {...frame} {...props}>
      <G {...pen} stroke={colors.inkPrimary} transform="rotate(-12 28 28)">
        <Circle cx={30} cy={30} r={21} fill={ORANGE} />
        <Circle cx={27} cy={28} r={21} fill={colors.canvasPrimary} strokeOpacity={0.7} />
        <Circle cx={27} cy={28} r={16} stroke={ORANGE} />
        <Path
          d="M23 20v16M23 20h6a4 4 0 0 1 0 8h-6h7a4 4 0 0 1 0 8h-7M26 17v3M26 36v3"
          stroke={ORANGE}
          strokeWidth={2.5}
        />
      </G>
    </Svg>
  );
}
