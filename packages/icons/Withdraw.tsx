/*
 * Draws an upward arrow above a base line through Icon.
 */
import { Icon, type IconProps } from './Icon';

export function Withdraw(props: IconProps) {
  return <Icon {...props} line="M12 15.5V4M7.5 8.5 12 4l4.5 4.5M4 20H20" />;
}
