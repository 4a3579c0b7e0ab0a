/*
 * Draws the icon as one filled path in the theme's ink colour; given props override the defaults.
 */
import { useTheme } from 'packages/tessel-ui';
import { Path, Svg, type SvgProps } from 'react-native-svg';

/**
 * Two half circles from the leftmost point: dot(128, 256) starts at 64 256.
 */
const dot = (x: number, y: number) => `M${x - 64} ${y}a64 64 0 1 0 128 0a64 64 0 1 0-128 0z`;

/** Three dots joined by two lines. */
export function ShareSocialIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        fill={colors.inkPrimary}
        d={`${dot(128, 256)}${dot(384, 112)}${dot(384, 400)}M119 240 375 96l18 32-256 144zM137 240l256 144-18 32L119 272z`}
      />
    </Svg>
  );
}
