/*
 * Four rounded corner brackets with a scan line across the middle at y = 12.
 */
import { Icon, type IconProps } from './Icon';

export function Scan(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4 8V6.5A2.5 2.5 0 0 1 6.5 4H8m8 0h1.5A2.5 2.5 0 0 1 20 6.5V8m0 8v1.5A2.5 2.5 0 0 1 17.5 20H16M8 20H6.5A2.5 2.5 0 0 1 4 17.5V16m0-4H20"
    />
  );
}
