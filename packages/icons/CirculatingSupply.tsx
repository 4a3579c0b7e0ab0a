/*
 * Draws a small circle inside two open arcs, each with an arrowhead at one end.
 */
import { Icon, type IconProps } from './Icon';

export function CirculatingSupply(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M9 12a3 3 0 0 0 6 0 3 3 0 0 0-6 0zM19.75 8.5A8.5 8.5 0 0 0 4.5 8m-.25 7.5A8.5 8.5 0 0 0 19.5 16M20 4.5v4H16M4 19.5v-4H8"
    />
  );
}
