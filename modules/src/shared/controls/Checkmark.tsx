/*
 * Draws only the picture of a checkbox, as an empty outline or a filled square with a tick;
 * presses belong to whatever holds it.
 */
import { Box } from 'packages/tessel-ui';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

type Props = { checked: boolean; size?: number; style?: StyleProp<ViewStyle> };

export function Checkmark({ checked, size = 22, style }: Props) {
  if (!checked) {
    return (
      <Box width={size} height={size} borderWidth={1.5} borderColor="productPrimary" borderRadius="xxs" style={style} />
    );
  }
  // Drawn in 22 units that `viewBox` scales to `size`: at 44, the corner of 4 becomes 8.
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill="none" style={style}>
      <Rect width={22} height={22} rx={4} fill="#0A50E2" />
      <Path d="m6 11.5 3.5 3.5L16.25 7.75" stroke="#FFF" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
