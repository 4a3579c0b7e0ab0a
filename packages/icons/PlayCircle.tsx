/*
 * A ring around a play triangle with rounded corners, both drawn as outlines.
 */
import { Icon, type IconProps } from './Icon';

export function PlayCircle(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM10 9.36a.6.6 0 0 1 .93-.51l4.05 2.65a.6.6 0 0 1 0 1l-4.05 2.65a.6.6 0 0 1-.93-.51z"
    />
  );
}
