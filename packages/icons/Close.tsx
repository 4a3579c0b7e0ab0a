/*
 * Draws a cross from two diagonals that meet at 12, 12.
 */
import { Icon, type IconProps } from './Icon';

export function Close(props: IconProps) {
  return <Icon {...props} line="M6 6 18 18M18 6 6 18" />;
}
