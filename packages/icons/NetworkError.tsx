/*
 * A cloud with an exclamation mark; the tiny square below the stroke becomes its dot.
 */
import { Icon, type IconProps } from './Icon';

export function NetworkError(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7.25 19a4.1 4.1 0 0 1-.7-8.15 5.75 5.75 0 0 1 11.15-.8A4.5 4.5 0 0 1 16.75 19zM12 9.25v3.5m-.12 2.88h.25v.25h-.25z"
    />
  );
}
