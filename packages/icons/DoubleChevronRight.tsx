/*
 * Draws two chevrons to the right, 6.5 units apart.
 */
import { Icon, type IconProps } from './Icon';

export function DoubleChevronRight(props: IconProps) {
  return <Icon {...props} line="M6 6l6 6L6 18M12.5 6l6 6-6 6" />;
}
