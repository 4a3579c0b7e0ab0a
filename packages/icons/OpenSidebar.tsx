/*
 * A window frame with a divider at x = 9 and a chevron pointing right beside it.
 */
import { Icon, type IconProps } from './Icon';

export function OpenSidebar(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M5.5 5h13A2.5 2.5 0 0 1 21 7.5v9A2.5 2.5 0 0 1 18.5 19H5.5A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5zM9 5V19m4.25-9.75L16 12l-2.75 2.75"
    />
  );
}
