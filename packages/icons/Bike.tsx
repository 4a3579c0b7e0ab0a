/*
 * Draws a two-wheeler from the side, both wheels touching the ground at y 19.5 (16.75 + 2.75).
 */
import { Icon, type IconProps } from './Icon';

export function Bike(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3 16.75a2.75 2.75 0 0 0 5.5 0 2.75 2.75 0 0 0-5.5 0zm12.5 0a2.75 2.75 0 0 0 5.5 0 2.75 2.75 0 0 0-5.5 0zm-7 0H13c.5-2.7 1.8-4.6 3.8-5.65M13.75 5H16l2 9M3.25 13.5c.2-2.2 1.5-3.5 3.5-3.5h4.5"
    />
  );
}
