/*
 * A lightning bolt as one closed outline, with small arcs rounding its tips and outer corners.
 */
import { Icon, type IconProps } from './Icon';

export function Lightning(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M13.39 4.61a.5.5 0 0 0-.89-.34L6.03 12.45a.8.8 0 0 0 .62 1.3h3.81a.5.5 0 0 1 .5.53l-.35 5.11a.5.5 0 0 0 .89.34l6.48-8.18a.8.8 0 0 0-.63-1.3H13.54a.5.5 0 0 1-.5-.53z"
    />
  );
}
