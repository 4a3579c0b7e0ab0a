/*
 * Fills a disc under the fixed `canvasDanger` token and strokes a cross over it, in `crossColor`
 * or the theme's `staticLight`. The size of 20 stands before the props, so callers may replace it.
 */
import { useTheme } from 'packages/tessel-ui/theme/ThemeContext';
import { Path } from 'react-native-svg';
import { Icon, type IconProps, type Paint, pen } from './Icon';

export function Cross({ crossColor, ...props }: IconProps & { crossColor?: Paint }) {
  const { colors } = useTheme();
  return (
    <Icon
      width={20}
      height={20}
      viewBox="0 0 20 20"
      {...props}
      token="canvasDanger"
      solid="M2 10a8 8 0 0 0 16 0A8 8 0 0 0 2 10z"
    >
      <Path {...pen} d="M7.25 7.25l5.5 5.5m0-5.5-5.5 5.5" stroke={crossColor ?? colors.staticLight} />
    </Icon>
  );
}
