/*
 * Draws a filled disc through Icon and strokes an exclamation mark over it, in `warnColor` or,
 * where that is null or undefined, the theme's `staticLight`.
 */
import { useTheme } from 'packages/tessel-ui/theme/ThemeContext';
import { Path } from 'react-native-svg';
import { Icon, type IconProps, type Paint, pen } from './Icon';

export function Warning({ warnColor, ...props }: IconProps & { warnColor?: Paint }) {
  const { colors } = useTheme();
  return (
    <Icon {...props} token="productPrimary" solid="M2.63 12a9.37 9.37 0 0 0 18.75 0A9.37 9.37 0 0 0 2.63 12z">
      <Path {...pen} d="M12 7.75v5m-.12 3.13h.25v.25h-.25z" stroke={warnColor ?? colors.staticLight} />
    </Icon>
  );
}
