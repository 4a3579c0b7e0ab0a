/*
 * Fills three dots of radius 1.5, their centres 6.5 units apart on x 12.
 */
import { Icon, type IconProps } from './Icon';

export function EllipsisVertical(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M10.5 5.5a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0zm0 6.5a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0zm0 6.5a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0z"
    />
  );
}
