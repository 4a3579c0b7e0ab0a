/*
 * A price line climbing to 20 5, level with four dots.
 */
import { Icon, type IconProps } from './Icon';

export function LimitOrder(props: IconProps) {
  return <Icon {...props} line="M4 19.5l5-5.75 3.5 3L20 5M4 5h.01M8 5h.01M12 5h.01M16 5h.01" />;
}
