/*
 * Draws a slanted bar and two thin strokes through Icon.
 */
import { Icon, type IconProps } from './Icon';

export function X(props: IconProps) {
  return <Icon {...props} line="M4 4H8.25L20 20H15.75zM19.25 4l-6.08 6.7M4.75 20l6.08-6.7" />;
}
