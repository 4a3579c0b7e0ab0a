/*
 * An arrow rising out of a tray whose sides curve inwards at the top, unlike the straight ones in
 * Share.
 */
import { Icon, type IconProps } from './Icon';

export function Send(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M12 15V3.75M7.5 8.25 12 3.75l4.5 4.5M6.25 11A2.25 2.25 0 0 0 4 13.25V17.5A2.5 2.5 0 0 0 6.5 20h11A2.5 2.5 0 0 0 20 17.5V13.25A2.25 2.25 0 0 0 17.75 11"
    />
  );
}
