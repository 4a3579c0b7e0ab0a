/*
 * Two upright bars, 4.5 apart, inside a ring of radius 8.5.
 */
import { Icon, type IconProps } from './Icon';

export function PauseCircle(props: IconProps) {
  return <Icon {...props} line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM9.75 9v6m4.5-6v6" />;
}
