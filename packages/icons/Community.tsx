/*
 * Draws one person in full and, behind on the right, part of a second one.
 */
import { Icon, type IconProps } from './Icon';

export function Community(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M5.5 8.5a3.5 3.5 0 0 0 7 0 3.5 3.5 0 0 0-7 0zm-2.75 11c.7-3 3.1-4.75 6.25-4.75 3.15 0 5.55 1.75 6.25 4.75m0-14.3a3.5 3.5 0 0 1 0 6.6m2.5 3.3c1.8.7 3 2.2 3.5 4.4"
    />
  );
}
