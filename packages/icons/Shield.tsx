/*
 * A shield that comes to a point at the bottom, with a check mark inside.
 */
import { Icon, type IconProps } from './Icon';

export function Shield(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M12 3.25c2.25 1.5 4.8 2.35 7.5 2.5V11.5c0 4.5-2.9 7.7-7.5 9.25C7.4 19.2 4.5 16 4.5 11.5V5.75c2.7-.15 5.25-1 7.5-2.5zM8.75 12l2.35 2.35 4.25-4.5"
    />
  );
}
