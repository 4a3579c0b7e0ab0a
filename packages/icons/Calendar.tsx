/*
 * Draws a calendar sheet with a line below its header and two rings on top.
 */
import { Icon, type IconProps } from './Icon';

export function Calendar(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M6.5 5h11A2.5 2.5 0 0 1 20 7.5V18a2.5 2.5 0 0 1-2.5 2.5H6.5A2.5 2.5 0 0 1 4 18V7.5A2.5 2.5 0 0 1 6.5 5zM4 10H20M8.25 3V7m7.5-4V7"
    />
  );
}
