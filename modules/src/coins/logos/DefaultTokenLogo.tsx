/*
 * Draws a disc with a rounded diamond on it, both in colours of the theme. The caller's props come
 * after the default size of 24 and so replace it.
 */
import { useTheme } from 'packages/tessel-ui';
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

/** Stands for a token without a logo. */
export function DefaultTokenLogo(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Circle cx={12} cy={12} r={12} fill={colors.inkTertiary} />
      <Path
        d="M11.3 7.4a1 1 0 0 1 1.4 0l3.9 3.9a1 1 0 0 1 0 1.4l-3.9 3.9a1 1 0 0 1-1.4 0l-3.9-3.9a1 1 0 0 1 0-1.4z"
        fill={colors.lightPrimary}
      />
    </Svg>
  );
}
