/*
 * A bin that narrows towards its base, with a lid line, a handle and two upright grooves.
 */
import { Icon, type IconProps } from './Icon';

export function Trash(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4.25 6.5h15.5M9 6.5V5.25A1.75 1.75 0 0 1 10.75 3.5h2.5A1.75 1.75 0 0 1 15 5.25V6.5m-9 0 .75 11.65a2.5 2.5 0 0 0 2.5 2.35h5.5a2.5 2.5 0 0 0 2.5-2.35L18 6.5m-8 4v6m4-6v6"
    />
  );
}
