/*
 * Draws three lines of text, the lower two shortened to make room for a pen.
 */
import { Icon, type IconProps } from './Icon';

export function Blog(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4 5.5H20m-16 5h9m-9 5H8.5m9.45-5.35a.5.5 0 0 1 .7 0l1.7 1.7a.5.5 0 0 1 0 .7L14.2 18.7l-2.72.68a.3.3 0 0 1-.36-.37l.68-2.71z"
    />
  );
}
