/*
 * Draws an arrow to the right; callers can override token and size, but not `line`, which follows
 * the spread.
 */
import { Icon, type IconProps } from 'packages/icons/Icon';

export const ArrowRightIcon = (props: IconProps) => (
  <Icon token="staticDark" width={32} height={32} {...props} line="M5 12h14M13 6l6 6-6 6" />
);
