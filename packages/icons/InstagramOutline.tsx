/*
 * The camera as plain lines: a rounded square, a lens of radius 4 and a dot.
 */
import { Icon, type IconProps } from './Icon';

export function InstagramOutline(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M8.5 3.5h7a5 5 0 0 1 5 5v7a5 5 0 0 1-5 5h-7a5 5 0 0 1-5-5v-7a5 5 0 0 1 5-5zM8 12a4 4 0 0 0 8 0 4 4 0 0 0-8 0zm8.75-4.75h.01"
    />
  );
}
