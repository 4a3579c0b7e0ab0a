/*
 * A round face with dot eyes; the mouth's ends sit at 16.1, below its middle at 14.25.
 */
import { Icon, type IconProps } from './Icon';

export function Frown(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zm5.25-2a.25.25 0 0 0 .5 0 .25.25 0 0 0-.5 0zm6 0a.25.25 0 0 0 .5 0 .25.25 0 0 0-.5 0zm-6.5 6.1c.85-1.15 2.2-1.85 3.75-1.85 1.55 0 2.9.7 3.75 1.85"
    />
  );
}
