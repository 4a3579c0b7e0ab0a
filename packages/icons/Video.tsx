/*
 * A rounded screen frame around a play triangle whose corners are softened by arcs of 0.5.
 */
import { Icon, type IconProps } from './Icon';

export function Video(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M5.5 5h13A2.5 2.5 0 0 1 21 7.5v9A2.5 2.5 0 0 1 18.5 19H5.5A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5zM10 9.91a.5.5 0 0 1 .77-.43l3.31 2.1a.5.5 0 0 1 0 .84l-3.31 2.1a.5.5 0 0 1-.77-.43z"
    />
  );
}
