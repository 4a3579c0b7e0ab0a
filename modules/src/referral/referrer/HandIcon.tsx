import { useTheme } from 'packages/tessel-ui';
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

/** Fingers and thumb are lines as thick as they are; the palm joins them. */
const FINGERS = 'M9.5 24.5V17M13.5 23V13.5M17.5 23V14M21 25v-7M21 32l2.2-6';
const PALM = 'M7.9 23h14.7v9.5c0 2.6-1.1 4.1-2.4 5.6V43h-9.7v-4.6c-1.6-1.6-2.6-3.3-2.6-6z';

/** Two hands, raised for a friend. */
export function HandIcon(props: SvgProps) {
  const { colors } = useTheme();
  const hand = (
    <>
      <Path d={FINGERS} stroke={colors.productPrimary} strokeWidth={3.2} strokeLinecap="round" />
      <Path d={PALM} fill={colors.productPrimary} />
    </>
  );
  return (
    <Svg width={48} height={48} viewBox="0 0 48 48" fill="none" aria-hidden {...props}>
      <G transform="rotate(-12 14 34)">{hand}</G>
      <G transform="translate(48 0) scale(-1 1) rotate(-12 14 34)">{hand}</G>
      <Path
        d="M24 4v5M16.5 5.5l1.8 4.2M31.5 5.5l-1.8 4.2"
        stroke={colors.productPrimary}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
