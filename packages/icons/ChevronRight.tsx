/*
 * Draws a chevron to the right, its point at x 15.
 */
import { Icon, type IconProps } from './Icon';

export function ChevronRight(props: IconProps) {
  return <Icon {...props} line="M9 18l6-6L9 6" />;
}
