/*
 * An envelope: a rounded frame with a flap line that dips to a rounded point.
 */
import { Icon, type IconProps } from './Icon';

export function Inbox(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M5.5 5h13A2.5 2.5 0 0 1 21 7.5v9A2.5 2.5 0 0 1 18.5 19H5.5A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5zM3.75 7l6.7 5.35a2.5 2.5 0 0 0 3.1 0L20.25 7"
    />
  );
}
