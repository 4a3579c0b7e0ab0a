/*
 * Three lines centred on x = 12, shrinking from 16 to 10 to 4.
 */
import { Icon, type IconProps } from './Icon';

export function Filter(props: IconProps) {
  return <Icon {...props} line="M4 7H20M7 12H17m-7 5h4" />;
}
