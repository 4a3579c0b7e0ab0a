/*
 * Draws two chevrons to the left, 6.5 units apart.
 */
import { Icon, type IconProps } from './Icon';

export function DoubleChevronLeft(props: IconProps) {
  return <Icon {...props} line="M18 6l-6 6 6 6M11.5 6l-6 6 6 6" />;
}
