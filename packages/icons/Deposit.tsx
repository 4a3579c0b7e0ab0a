/*
 * Draws an arrow pointing down at a ground line.
 */
import { Icon, type IconProps } from './Icon';

export function Deposit(props: IconProps) {
  return <Icon {...props} line="M12 4V15.5M7.5 11 12 15.5 16.5 11M4 20H20" />;
}
