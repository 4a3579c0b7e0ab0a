/*
 * A page with three rows at y = 8, 12 and 16, each a dot followed by a line.
 */
import { Icon, type IconProps } from './Icon';

export function OrderList(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7 3.5H17A2.5 2.5 0 0 1 19.5 6V18A2.5 2.5 0 0 1 17 20.5H7A2.5 2.5 0 0 1 4.5 18V6A2.5 2.5 0 0 1 7 3.5zM8.43 7.93h.14v.14H8.43zM11.75 8h4M8.43 11.93h.14v.14H8.43zm3.32.07h4M8.43 15.93h.14v.15H8.43zm3.32.07h4"
    />
  );
}
