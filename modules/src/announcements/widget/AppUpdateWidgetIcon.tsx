/*
 * Draws the sparkles as a single SVG path, in the theme's main product colour unless a colour is
 * given.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** Three sparkles: something new. */
export function AppUpdateWidgetIcon({ color, ...props }: SvgProps) {
  // The colour is taken out of the props to fill the path; the rest are spread after the defaults,
  // so a caller's width or height wins.
  const { colors } = useTheme();
  return (
    <Svg width={24} height={24} viewBox="0 0 21 20" aria-hidden {...props}>
      <Path
        d="M8 4c.7 4 2.400 5.700 6.400 6.400C10.400 11.100 8.700 12.800 8 16.800 7.300 12.800 5.600 11.100 1.600 10.400 5.600 9.700 7.300 8 8 4zM16 1c.3 1.900 1.100 2.700 3 3-1.900.3-2.700 1.100-3 3-.3-1.900-1.100-2.700-3-3 1.900-.3 2.700-1.100 3-3zM16.500 13.500c.25 1.500.9 2.150 2.400 2.400-1.500.25-2.150.9-2.400 2.400-.25-1.500-.9-2.150-2.400-2.400 1.500-.25 2.150-.9 2.400-2.400z"
        fill={color ?? colors.productPrimary}
      />
    </Svg>
  );
}
