/*
 * Two outlined bars standing on y = 20, the left one 16 high and the right one 9 high.
 */
import { Icon, type IconProps } from './Icon';

export function Volume(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M6.75 4h2A1.25 1.25 0 0 1 10 5.25v13.5A1.25 1.25 0 0 1 8.75 20h-2A1.25 1.25 0 0 1 5.5 18.75V5.25A1.25 1.25 0 0 1 6.75 4zm8.5 7h2a1.25 1.25 0 0 1 1.25 1.25v6.5A1.25 1.25 0 0 1 17.25 20h-2A1.25 1.25 0 0 1 14 18.75v-6.5A1.25 1.25 0 0 1 15.25 11z"
    />
  );
}
