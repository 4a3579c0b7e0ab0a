/*
 * Draws a downward arrow whose shaft ends at the head's tip.
 */
import { Icon, type IconProps } from './Icon';

export function ArrowDown(props: IconProps) {
  return <Icon {...props} line="M12 4V19.75M5.75 13.5 12 19.75l6.25-6.25" />;
}
