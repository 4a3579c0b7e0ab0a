/*
 * A round face whose mouth ends at 14.25 and sags to 16.1 in the middle.
 */
import { Icon, type IconProps } from './Icon';

export function Smile(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM8.88 9.88h.25v.25H8.88zm6 0h.25v.25h-.25zM8.25 14.25C9.1 15.4 10.45 16.1 12 16.1c1.55 0 2.9-.7 3.75-1.85"
    />
  );
}
