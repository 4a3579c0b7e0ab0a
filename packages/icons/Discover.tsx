/*
 * Draws a magnifier, its lens and handle as lines, with a solid four-pointed star inside the lens.
 */
import { Icon, type IconProps } from './Icon';

export function Discover(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 10.5a7 7 0 0 0 14 0 7 7 0 0 0-14 0zm12 5 4.75 4.75"
      solid="M10.85 6.45c.32 2.17 1.53 3.38 3.7 3.7a.35.35 0 0 1 0 .7c-2.17.32-3.38 1.53-3.7 3.7a.35.35 0 0 1-.7 0c-.32-2.17-1.53-3.38-3.7-3.7a.35.35 0 0 1 0-.7c2.17-.32 3.38-1.53 3.7-3.7a.35.35 0 0 1 .7 0z"
    />
  );
}
