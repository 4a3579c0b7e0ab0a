/*
 * Draws a circle of radius 8.5 as a line and, inside it, a D-shaped mark as a solid path.
 */
import { Icon, type IconProps } from './Icon';

export function DVQOutline(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0z"
      solid="M8.57 7.77h2.91a4.23 4.23 0 0 1 0 8.46H8.57a.7.7 0 0 1-.71-.71V8.48a.7.7 0 0 1 .71-.71zm1.22 6.44c2.3.33 4.09-1.46 4-4.18-2.31-.33-4.09 1.45-4 4.18z"
    />
  );
}
