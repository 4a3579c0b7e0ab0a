/*
 * A bell outline with a separate short line below it, at y = 20.5, for the clapper.
 */
import { Icon, type IconProps } from './Icon';

export function Notification(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M6 9.5v3.25c0 .9-.3 1.75-.85 2.45l-.65.85a.75.75 0 0 0 .6 1.2H18.9a.75.75 0 0 0 .6-1.2l-.65-.85A4 4 0 0 1 18 12.75V9.5a6 6 0 0 0-12 0zm4 11h4"
    />
  );
}
