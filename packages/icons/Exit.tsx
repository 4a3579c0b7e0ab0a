/*
 * Draws a frame open to the right and an arrow leaving through it.
 */
import { Icon, type IconProps } from './Icon';

export function Exit(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M14 4H7A2.5 2.5 0 0 0 4.5 6.5v11A2.5 2.5 0 0 0 7 20h7m-4-8H20.5M16.75 8.25 20.5 12l-3.75 3.75"
    />
  );
}
