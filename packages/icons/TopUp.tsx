/*
 * A plus sign in a ring, exported under the name TopUpIcon.
 */
import { Icon, type IconProps } from './Icon';

export function TopUpIcon(props: IconProps) {
  return <Icon {...props} line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM12 8v8M8 12h8" />;
}
