/*
 * Three lines of equal length, 5.5 apart and centred on y = 12.
 */
import { Icon, type IconProps } from './Icon';

export function Menu(props: IconProps) {
  return <Icon {...props} line="M4 6.5H20M4 12H20M4 17.5H20" />;
}
