/*
 * Draws a plus sign in a disc of the theme colour; the even-odd rule leaves the plus open, and
 * props given by the caller override the defaults.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A plus, cut out of a disc. */
export function AddRoundedIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" aria-hidden {...props}>
      <Path
        d="M16 0a16 16 0 1 0 0 32 16 16 0 0 0 0-32Zm-2 10a2 2 0 0 1 4 0v4h4a2 2 0 0 1 0 4h-4v4a2 2 0 0 1-4 0v-4h-4a2 2 0 0 1 0-4h4Z"
        fill={colors.productPrimary}
        fillRule="evenodd"
      />
    </Svg>
  );
}
