/*
 * A rounded square frame around a trend line that dips once and then climbs.
 */
import { Icon, type IconProps } from './Icon';

export function MarketCap(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M6 3.5H18A2.5 2.5 0 0 1 20.5 6V18A2.5 2.5 0 0 1 18 20.5H6A2.5 2.5 0 0 1 3.5 18V6A2.5 2.5 0 0 1 6 3.5zM7.5 14.75l3-3.5L13 13.5 16.5 9"
    />
  );
}
