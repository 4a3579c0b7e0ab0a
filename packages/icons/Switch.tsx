/*
 * Two opposite arcs, each ending in an arrowhead, that suggest an exchange.
 */
import { Icon, type IconProps } from './Icon';

export function Switch(props: IconProps) {
  return (
    <Icon {...props} line="M19.9 9A8.5 8.5 0 0 0 4.1 9m0 6a8.5 8.5 0 0 0 15.8 0M20 4.75V9H15.75M4 19.25V15H8.25" />
  );
}
