/*
 * A bird as one closed outline, so a change to one relative step moves all that follow it.
 */
import { Icon, type IconProps } from './Icon';

export function TwitterOutline(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M20.75 6.5l-1.9 2.25c.2 6.5-4.6 11-10 11-2.2 0-4.1-.6-5.6-1.6 2 .1 3.7-.5 5-1.6-3.5-1-5.1-4.5-4.6-9.5 1.9 2.2 4.6 3.5 7.6 3.6-.5-3.1 1.5-5.4 4-5.4 1.3 0 2.4.5 3.2 1.4z"
    />
  );
}
