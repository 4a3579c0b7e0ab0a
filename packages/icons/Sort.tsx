/*
 * Two chevrons pointing away from each other, both at full strength.
 */
import { Icon, type IconProps } from './Icon';

export function Sort(props: IconProps) {
  return <Icon {...props} line="M7.5 9.5 12 5l4.5 4.5m-9 5L12 19l4.5-4.5" />;
}
