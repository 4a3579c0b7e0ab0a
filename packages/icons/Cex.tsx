/*
 * Draws a tall frame with lines of text; one short stroke is a child path that stays blue whatever
 * color comes in.
 */
import { Path } from 'react-native-svg';
import { Icon, type IconProps, pen } from './Icon';

export function Cex(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M8 3h8a2.5 2.5 0 0 1 2.5 2.5v13A2.5 2.5 0 0 1 16 21H8a2.5 2.5 0 0 1-2.5-2.5V5.5A2.5 2.5 0 0 1 8 3zM9 7.5h6M9 11.75h6M14 16h1"
    >
      <Path {...pen} d="M9 16h2" stroke="#0A68F4" />
    </Icon>
  );
}
