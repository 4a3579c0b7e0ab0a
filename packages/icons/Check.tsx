/*
 * Draws a tick as a single stroke with one corner.
 */
import { Icon, type IconProps } from './Icon';

export function CheckIcon(props: IconProps) {
  return <Icon {...props} line="M5 12.75l4.5 4.5 9.5-10" />;
}
