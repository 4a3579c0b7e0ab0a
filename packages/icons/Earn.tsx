/*
 * Draws a sprout whose two leaves meet the stem at different heights, y 15 and 11.5.
 */
import { Icon, type IconProps } from './Icon';

export function Earn(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M12 20.5v-9M12 15c-4.5 0-7.25-2.35-7.5-6.5C9 8.5 11.75 10.75 12 15zm0-3.5c.1-4.15 2.75-6.85 7.5-7.25 0 4.6-2.75 7.25-7.5 7.25z"
    />
  );
}
