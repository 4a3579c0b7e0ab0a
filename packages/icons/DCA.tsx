/*
 * Draws two opposite arrows, bent so that together they form a loop.
 */
import { Icon, type IconProps } from './Icon';

export function DCA(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4.5 11V9.5A2.5 2.5 0 0 1 7 7H19.5m-3-3 3 3-3 3m3 3v1.5A2.5 2.5 0 0 1 17 17H4.5m3 3-3-3 3-3"
    />
  );
}
