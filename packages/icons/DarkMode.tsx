/*
 * Draws a crescent moon as one closed outline.
 */
import { Icon, type IconProps } from './Icon';

export function DarkMode(props: IconProps) {
  return (
    <Icon {...props} line="M20.25 13.75A8.5 8.5 0 0 1 3.43 12.64a8.5 8.5 0 0 1 6.82-8.89 7.07 7.07 0 0 0 10 10z" />
  );
}
