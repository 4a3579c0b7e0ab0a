/*
 * A newspaper with a second sheet folded behind its right edge and three lines of text.
 */
import { Icon, type IconProps } from './Icon';

export function News(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M17 20H6.25a2.5 2.5 0 0 1-2.5-2.5V6a2 2 0 0 1 2-2h8.5a2 2 0 0 1 2 2V17.88a2.13 2.13 0 0 0 4.25 0V10.5a1 1 0 0 0-1-1H16.25M7.5 8.5h5m-5 3.75h5M7.5 16H10"
    />
  );
}
