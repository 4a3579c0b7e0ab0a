/*
 * Draws a spouting whale through Icon as one `line` path, set after the caller's props so that it
 * stays.
 */
import { Icon, type IconProps } from './Icon';

export function Whale(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3 12.5C3 17 6.5 20 11.5 20c5 0 8-3.25 8-8M3 12.5A1.5 1.5 0 0 1 4.5 11h6C14 11 15 14 17 14c1.5 0 2.5-.75 2.5-2m0 0c0-1.75-.75-3-2.5-3.75M19.5 12c0-1.75.5-3.25 1.75-4.25M6.88 14.63h.25v.25H6.88zM7.5 8V6.25c0-1.25-.75-2-2-2m2 2c0-1.25.75-2 2-2"
    />
  );
}
