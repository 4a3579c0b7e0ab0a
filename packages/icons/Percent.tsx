/*
 * A percent sign: two rings of radius 2.5 and a slash between them.
 */
import { Icon, type IconProps } from './Icon';

export function Percent(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M5 7.5a2.5 2.5 0 0 0 5 0 2.5 2.5 0 0 0-5 0zm9 9a2.5 2.5 0 0 0 5 0 2.5 2.5 0 0 0-5 0zM18 6 6 18"
    />
  );
}
