/*
 * A sun: a ring of radius 4 and eight separate rays, each about 1.25 long.
 */
import { Icon, type IconProps } from './Icon';

export function Light(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M8 12a4 4 0 0 0 8 0 4 4 0 0 0-8 0zm4-8.75V4.5m6.19 1.31-.89.89M20.75 12H19.5m-1.31 6.19-.89-.89M12 20.75V19.5M5.81 18.19l.89-.89M3.25 12H4.5M5.81 5.81l.89.89"
    />
  );
}
