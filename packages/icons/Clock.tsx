/*
 * Draws a clock face whose two hands meet at its centre.
 */
import { Icon, type IconProps } from './Icon';

export function Clock(props: IconProps) {
  return <Icon {...props} line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM12 7.25V12l3.25 2" />;
}
