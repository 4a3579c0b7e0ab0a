/*
 * Draws a plus; its `successPrimary` token wins over one from the caller.
 */
import { Icon, type IconProps } from './Icon';

export function Add(props: IconProps) {
  return <Icon {...props} token="successPrimary" line="M12 5V19M5 12H19" />;
}
