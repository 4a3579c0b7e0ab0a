/*
 * A nearly closed circle, open at the right below its arrowhead.
 */
import { Icon, type IconProps } from './Icon';

export function Refresh(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M20 5V9.5H15.5m4.25-.25A8.25 8.25 0 0 0 6.32 6.1 8.25 8.25 0 0 0 8.78 19.68 8.25 8.25 0 0 0 20.25 12"
    />
  );
}
