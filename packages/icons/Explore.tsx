/*
 * Draws a compass: a circle with a needle tilted from the lower left to the upper right.
 */
import { Icon, type IconProps } from './Icon';

export function Explore(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM14.94 8.42a.5.5 0 0 1 .64.64l-1.79 4.59a.25.25 0 0 1-.14.14L9.06 15.58a.5.5 0 0 1-.64-.64l1.79-4.59a.25.25 0 0 1 .14-.14z"
    />
  );
}
