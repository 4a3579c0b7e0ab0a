/*
 * A ticket with a half-round notch of radius 2.25 in each side and two dashes as its tear line.
 */
import { Icon, type IconProps } from './Icon';

export function Voucher(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3 9.75V7.5A2.5 2.5 0 0 1 5.5 5h13A2.5 2.5 0 0 1 21 7.5V9.75a2.25 2.25 0 0 0 0 4.5V16.5A2.5 2.5 0 0 1 18.5 19H5.5A2.5 2.5 0 0 1 3 16.5V14.25a2.25 2.25 0 0 0 0-4.5zM14.5 9v1m0 4v1"
    />
  );
}
