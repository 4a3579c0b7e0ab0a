/*
 * Draws the front of a bank: a gable, three columns and a ground line.
 */
import { Icon, type IconProps } from './Icon';

export function Bank(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M11.46 3.84a1 1 0 0 1 1.08 0l5.64 3.59a.8.8 0 0 1-.43 1.47H6.25a.8.8 0 0 1-.43-1.47zM6.5 12v5M12 12v5m5.5-5v5M3.75 20.25h16.5"
    />
  );
}
