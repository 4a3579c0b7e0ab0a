/*
 * Fills a disc under the fixed `alertSuccess` token and strokes a tick over it, in `checkColor`
 * or, when that is null or undefined, the theme's `staticLight`.
 */
import { useTheme } from 'packages/tessel-ui/theme/ThemeContext';
import { Path } from 'react-native-svg';
import { Icon, type IconProps, type Paint, pen } from './Icon';

export function CheckCircleFilled({ checkColor, ...props }: IconProps & { checkColor?: Paint }) {
  const { colors } = useTheme();
  return (
    <Icon {...props} token="alertSuccess" solid="M2.63 12a9.37 9.37 0 0 0 18.75 0A9.37 9.37 0 0 0 2.63 12z">
      <Path {...pen} d="M8 12.4l2.75 2.75L16 9.4" stroke={checkColor ?? colors.staticLight} />
    </Icon>
  );
}
