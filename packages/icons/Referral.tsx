/*
 * A gift box: a lid, a box below it, a ribbon down the middle and two bow loops that meet at 12
 * 8.75.
 */
import { Icon, type IconProps } from './Icon';

export function Referral(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4.75 8.75h14.5a1 1 0 0 1 1 1V11.5a1 1 0 0 1-1 1H4.75a1 1 0 0 1-1-1V9.75a1 1 0 0 1 1-1zm7.25 0V20.5m-6.5-8V18A2.5 2.5 0 0 0 8 20.5h8A2.5 2.5 0 0 0 18.5 18V12.5M12 8.75C11.5 5.5 10.25 3.5 8.5 3.5a2.62 2.62 0 0 0 0 5.25m3.5 0c.5-3.25 1.75-5.25 3.5-5.25a2.62 2.62 0 0 1 0 5.25"
    />
  );
}
