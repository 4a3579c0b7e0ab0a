/*
 * Two bars at y = 3.5 and 20.5 hold two bulbs that meet in the centre at 12 12.
 */
import { Icon, type IconProps } from './Icon';

export function HourGlass(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M5.75 3.5h12.5m-12.5 17h12.5M7.5 3.5V6.25c0 1.25.5 2.4 1.4 3.2L12 12l3.1-2.55c.9-.8 1.4-1.95 1.4-3.2V3.5m-9 17V17.75c0-1.25.5-2.4 1.4-3.2L12 12l3.1 2.55c.9.8 1.4 1.95 1.4 3.2V20.5"
    />
  );
}
