/*
 * Draws an upward chevron, its point at y 9.
 */
import { Icon, type IconProps } from './Icon';

export function ChevronUp(props: IconProps) {
  return <Icon {...props} line="M18 15 12 9 6 15" />;
}
