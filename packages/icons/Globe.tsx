/*
 * A circle crossed by a straight equator and two bowed meridians that meet at both poles.
 */
import { Icon, type IconProps } from './Icon';

export function Globe(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM12 3.5c2.3 2.3 3.5 5.2 3.5 8.5 0 3.3-1.2 6.2-3.5 8.5C9.7 18.2 8.5 15.3 8.5 12c0-3.3 1.2-6.2 3.5-8.5zM3.5 12h17"
    />
  );
}
