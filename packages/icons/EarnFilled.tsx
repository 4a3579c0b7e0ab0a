/*
 * Fills both leaves of a sprout as one shape; the stem stays a line, as it has no area to fill.
 */
import { Icon, type IconProps } from './Icon';

export function EarnFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M12 20.5v-9"
      solid="M12.87 14.95c-.05-.95-.22-1.81-.5-2.58 5.02-.14 8.01-3.17 8.01-8.12a.88.88 0 0 0-.95-.87c-4.76.4-7.66 3.02-8.21 6.94C9.78 8.56 7.47 7.63 4.5 7.63a.88.88 0 0 0-.87.92c.27 4.59 3.4 7.33 8.37 7.33a.87.87 0 0 0 .87-.93z"
    />
  );
}
