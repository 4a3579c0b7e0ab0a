/*
 * Draws an open hand from the side, with a coin of radius 3.25 above its palm.
 */
import { Icon, type IconProps } from './Icon';

export function Claim(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M10.25 6.75a3.25 3.25 0 0 0 6.5 0 3.25 3.25 0 0 0-6.5 0zm-7 6.75H6.5c.7 0 1.4.25 2 .7l1 .8h4a1.75 1.75 0 0 1 0 3.5H10M15.25 17l3.4-2.2a1.65 1.65 0 0 1 1.9 2.7l-4.3 3.1a3 3 0 0 1-1.75.6H3.25"
    />
  );
}
