import { useTheme } from 'packages/tessel-ui';
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** Our mark. */
export function DovraLogoIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={28} height={34} viewBox="0 0 28 34" {...props}>
      <Path fill={colors.productPrimary} d="M0 0h11a17 17 0 0 1 0 34H0V0Zm7 7v20h4a10 10 0 0 0 0-20H7Z" />
    </Svg>
  );
}
