/*
 * A speech bubble with its tail at the lower left and two lines of text.
 */
import { Icon, type IconProps } from './Icon';

export function Message(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M6.5 4h11A2.5 2.5 0 0 1 20 6.5v8A2.5 2.5 0 0 1 17.5 17H12.25l-3.9 3.25a.5.5 0 0 1-.85-.4V17h-1A2.5 2.5 0 0 1 4 14.5v-8A2.5 2.5 0 0 1 6.5 4zM8 8.75h8m-8 3.5h4.5"
    />
  );
}
