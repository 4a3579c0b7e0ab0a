/*
 * Draws a rounded warning triangle around an exclamation mark, all as lines.
 */
import { Icon, type IconProps } from './Icon';

export function Alert(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M10.28 6.09a2 2 0 0 1 3.44 0L20.2 16.98A2 2 0 0 1 18.48 20H5.52A2 2 0 0 1 3.8 16.98zM12 9.75v4m-.12 2.88h.25v.25h-.25z"
    />
  );
}
