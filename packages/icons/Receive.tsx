/*
 * An arrow pointing down into an open tray, the reverse of Share.
 */
import { Icon, type IconProps } from './Icon';

export function Receive(props: IconProps) {
  return (
    <Icon {...props} line="M12 4V15M7.5 10.5 12 15l4.5-4.5M4 14.5v3A2.5 2.5 0 0 0 6.5 20h11A2.5 2.5 0 0 0 20 17.5v-3" />
  );
}
