/*
 * An arrow pointing up out of the tray that Receive also uses.
 */
import { Icon, type IconProps } from './Icon';

export function Share(props: IconProps) {
  return (
    <Icon {...props} line="M12 15V4M7.5 8.5 12 4l4.5 4.5M4 14.5v3A2.5 2.5 0 0 0 6.5 20h11A2.5 2.5 0 0 0 20 17.5v-3" />
  );
}
