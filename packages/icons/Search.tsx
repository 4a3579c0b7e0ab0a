/*
 * A lens of radius 7 with a handle towards the lower right.
 */
import { Icon, type IconProps } from './Icon';

export function Search(props: IconProps) {
  return <Icon {...props} line="M3.5 10.5a7 7 0 0 0 14 0 7 7 0 0 0-14 0zm12 5 4.75 4.75" />;
}
