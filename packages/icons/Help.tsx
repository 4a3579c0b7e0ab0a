/*
 * A question mark painted as a child over a filled disc, so the two can take separate colours.
 */
import { useTheme } from 'packages/tessel-ui/theme/ThemeContext';
import { Path } from 'react-native-svg';
import { Icon, type IconProps, type Paint, pen } from './Icon';

/**
 * helpColor is taken out here so that it does not travel on to the Svg; null or undefined falls
 * back to staticLight.
 */
export function Help({ helpColor, ...props }: IconProps & { helpColor?: Paint }) {
  const { colors } = useTheme();
  return (
    <Icon {...props} token="productPrimary" solid="M2.63 12a9.37 9.37 0 0 0 18.75 0A9.37 9.37 0 0 0 2.63 12z">
      <Path
        {...pen}
        d="M9.5 9.75a2.5 2.5 0 0 1 4.89-.74A2.5 2.5 0 0 1 13.1 12c-.7.35-1.1.9-1.1 1.75m-.12 2.63h.25v.25h-.25z"
        stroke={helpColor ?? colors.staticLight}
      />
    </Icon>
  );
}
