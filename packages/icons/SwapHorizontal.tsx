/*
 * Two arrows, the upper pointing right and the lower pointing left.
 */
import { Icon, type IconProps } from './Icon';

export function SwapHorizontal(props: IconProps) {
  return <Icon {...props} line="M4 8H20M16.25 4.25 20 8l-3.75 3.75M20 16H4m3.75-3.75L4 16l3.75 3.75" />;
}
