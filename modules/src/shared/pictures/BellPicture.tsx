/*
 * Draws a fixed line picture in theme colours. Props are spread last on the Svg, so a caller can
 * override its size and even aria-hidden.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/**
 * The const assertion keeps 'round' a literal type; widened to string it would not fit the stroke
 * props.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A bell that rings. */
export function BellPicture(props: SvgProps) {
  const { colors } = useTheme();
  const line = { ...pen, stroke: colors.inkPrimary };
  return (
    <Svg width={123} height={87} viewBox="0 0 123 87" fill="none" aria-hidden {...props}>
      <Path
        d="M62 14a20 20 0 0 1 20 20c0 14 3 20 8 25H34c5-5 8-11 8-25a20 20 0 0 1 20-20z"
        fill={colors.canvasPrimary}
        {...line}
      />
      <Path d="M54 66a8 8 0 0 0 16 0M62 14V8M26 24c-3 6-4 12-3 19M98 24c3 6 4 12 3 19" {...line} />
      <Circle cx={80} cy={20} r={8} fill={colors.alertDanger} />
    </Svg>
  );
}
