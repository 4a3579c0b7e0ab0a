/*
 * Draws two opposite arrows, each with half a head, inside a circle.
 */
import { Icon, type IconProps } from './Icon';

export function DovraProTrade(props: IconProps) {
  return (
    <Icon {...props} line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM8 10h8M13.5 7.5 16 10m0 4H8m2.5 2.5L8 14" />
  );
}
