/*
 * A ring, a question mark and its dot in one path, hence all in one colour.
 */
import { Icon, type IconProps } from './Icon';

export function HelpOutline(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zm6-2.25a2.5 2.5 0 0 1 4.89-.74A2.5 2.5 0 0 1 13.1 12c-.7.35-1.1.9-1.1 1.75m-.12 2.63h.25v.25h-.25z"
    />
  );
}
