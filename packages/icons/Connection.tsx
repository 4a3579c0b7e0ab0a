/*
 * Draws two open links of a chain with a diagonal stroke between them.
 */
import { Icon, type IconProps } from './Icon';

export function Connection(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7.76 10.59 5.99 12.35a4 4 0 0 0 5.66 5.66l1.76-1.77M10.59 7.76l1.76-1.77a4 4 0 0 1 5.66 5.66l-1.77 1.76M9.7 14.3l4.6-4.6"
    />
  );
}
