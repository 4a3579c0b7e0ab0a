/*
 * Draws a tilted pencil, with a stroke across it that sets off its upper end.
 */
import { Icon, type IconProps } from './Icon';

export function Edit(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M15.54 4.46a1 1 0 0 1 1.42 0l2.58 2.58a1 1 0 0 1 0 1.42L8.88 19.12a.6.6 0 0 1-.31.17l-4.08.81a.5.5 0 0 1-.59-.59l.81-4.08a.6.6 0 0 1 .17-.31zM13.5 6.5l4 4"
    />
  );
}
