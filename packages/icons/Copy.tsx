/*
 * Draws the front sheet whole, and of the sheet behind it just the uncovered edges.
 */
import { Icon, type IconProps } from './Icon';

export function Copy(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M11 8.5h7A2.5 2.5 0 0 1 20.5 11v7A2.5 2.5 0 0 1 18 20.5H11A2.5 2.5 0 0 1 8.5 18V11A2.5 2.5 0 0 1 11 8.5zm4.5-3a2 2 0 0 0-2-2H6A2.5 2.5 0 0 0 3.5 6v7.5a2 2 0 0 0 2 2"
    />
  );
}
