/*
 * Draws a fixed, rising sample line. Props come after the default size, so VeiledChart can set its
 * own width and height; color is taken out first and goes to the stroke, green if missing.
 */
import { useTheme } from 'packages/tessel-ui';
import { Path, Svg, type SvgProps } from 'react-native-svg';

/** Stands for a chart and shows no data. */
export function DummyValueChart({ color, ...props }: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={359} height={150} viewBox="0 0 359 150" fill="none" {...props}>
      <Path
        d="M2 138l14-9 11 6 15-19 12 8 17-4 13-17 14 9 12-13 18 6 13-21 15 10 12-5 16-19 13 12 15-6 12-17 17 8 14-22 13 11 16-5 12-18 15 9 14-16 13 5 14-17"
        stroke={color ?? colors.alertSuccess}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
