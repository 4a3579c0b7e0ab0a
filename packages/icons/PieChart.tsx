/*
 * A pie outline whose upper right quarter is drawn apart, shifted outwards from the rest.
 */
import { Icon, type IconProps } from './Icon';

export function PieChart(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M10.5 5a8 8 0 0 0 .34 15.98A8 8 0 0 0 19 13.5H12A1.5 1.5 0 0 1 10.5 12zm4-1.25A7.5 7.5 0 0 1 20.25 9.5H15.5a1 1 0 0 1-1-1z"
    />
  );
}
