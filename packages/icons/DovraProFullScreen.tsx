/*
 * Draws the four corners of a frame under the fixed `inkTertiary` token. Of the two diagonals
 * inside, the lower one has a fixed grey.
 */
import { Path } from 'react-native-svg';
import { Icon, type IconProps, pen } from './Icon';

export function DovraProFullScreen(props: IconProps) {
  return (
    <Icon
      {...props}
      token="inkTertiary"
      line="M4 8V6.5A2.5 2.5 0 0 1 6.5 4H8m8 0h1.5A2.5 2.5 0 0 1 20 6.5V8m0 8v1.5A2.5 2.5 0 0 1 17.5 20H16M8 20H6.5A2.5 2.5 0 0 1 4 17.5V16m6.25-5.75L7.5 7.5"
    >
      <Path {...pen} d="M13.75 13.75 16.5 16.5" stroke="#8D8E8E" />
    </Icon>
  );
}
