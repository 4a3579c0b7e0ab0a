/*
 * Draws a chevron to the left, its point at x 9.
 */
import { Icon, type IconProps } from './Icon';

export function ChevronLeft(props: IconProps) {
  return <Icon {...props} line="M15 6 9 12l6 6" />;
}
