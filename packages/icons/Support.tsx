/*
 * A headset: a band over the top, two ear cups, and a microphone arm that curves in from the right
 * cup.
 */
import { Icon, type IconProps } from './Icon';

export function Support(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4.5 13.5V12a7.5 7.5 0 0 1 15 0v1.5M4 15a2 2 0 0 1 2-2h.5A1.5 1.5 0 0 1 8 14.5v3A1.5 1.5 0 0 1 6.5 19H6a2 2 0 0 1-2-2zm16 0a2 2 0 0 0-2-2h-.5A1.5 1.5 0 0 0 16 14.5v3A1.5 1.5 0 0 0 17.5 19H18a2 2 0 0 0 2-2zm-2 4c-.5 1.25-1.9 2-4 2H13"
    />
  );
}
