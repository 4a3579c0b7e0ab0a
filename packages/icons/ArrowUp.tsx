/*
 * Draws an upward arrow whose shaft ends at the head's tip.
 */
import { Icon, type IconProps } from './Icon';

export function ArrowUp(props: IconProps) {
  return <Icon {...props} line="M12 20V4.25m6.25 6.25L12 4.25 5.75 10.5" />;
}
