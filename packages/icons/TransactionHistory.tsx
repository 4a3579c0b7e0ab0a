/*
 * A page left open at the lower right, where a clock of radius 4.5 takes the space.
 */
import { Icon, type IconProps } from './Icon';

export function TransactionHistory(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M19 9.5v-4A2.5 2.5 0 0 0 16.5 3H6.5A2.5 2.5 0 0 0 4 5.5v13A2.5 2.5 0 0 0 6.5 21H9M8 7.5h7m-7 4h2.5m1 5.25a4.5 4.5 0 0 0 9 0 4.5 4.5 0 0 0-9 0zM16 14.5v2.25l1.5 1"
    />
  );
}
