/*
 * Two arrows, the left pointing up and the right pointing down.
 */
import { Icon, type IconProps } from './Icon';

export function SwapVertical(props: IconProps) {
  return <Icon {...props} line="M8 20V4M4.25 7.75 8 4l3.75 3.75M16 4V20m-3.75-3.75L16 20l3.75-3.75" />;
}
