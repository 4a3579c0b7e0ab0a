/*
 * Draws a page with a folded corner and a downward arrow on it.
 */
import { Icon, type IconProps } from './Icon';

export function Download(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M13.5 3h-6A2.5 2.5 0 0 0 5 5.5v13A2.5 2.5 0 0 0 7.5 21h9A2.5 2.5 0 0 0 19 18.5V8.5zm0 0V6.5a2 2 0 0 0 2 2H19m-7 3.25V17M9.5 14.75l2.5 2.5 2.5-2.5"
    />
  );
}
