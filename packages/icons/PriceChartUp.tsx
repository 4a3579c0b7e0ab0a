/*
 * Two chart axes and a rising line that ends in an arrowhead.
 */
import { Icon, type IconProps } from './Icon';

export function PriceChartUp(props: IconProps) {
  return <Icon {...props} line="M4 4V17.5A2.5 2.5 0 0 0 6.5 20H20M8 14.5l3.25-3.75L14 13.25 19.5 7m-4-.25h4.25V11" />;
}
