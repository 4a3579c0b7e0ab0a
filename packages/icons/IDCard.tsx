/*
 * A card frame with a head of radius 1.9 and shoulders on the left, and two lines of text on the
 * right.
 */
import { Icon, type IconProps } from './Icon';

export function IDCard(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M5.5 5h13A2.5 2.5 0 0 1 21 7.5v9A2.5 2.5 0 0 1 18.5 19H5.5A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5zm1.1 5a1.9 1.9 0 0 0 3.8 0 1.9 1.9 0 0 0-3.8 0zm-.85 5.5c.4-1.35 1.45-2.1 2.75-2.1 1.3 0 2.35.75 2.75 2.1M14.5 10h3.25M14.5 14h3.25"
    />
  );
}
