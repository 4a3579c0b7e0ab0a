/*
 * A paper plane outline with one fold line to its tip.
 */
import { Icon, type IconProps } from './Icon';

export function TelegramOutline(props: IconProps) {
  return <Icon {...props} line="M20.5 4l-17 7 5.75 2.25L12 19.5zM9.25 13.25 20.5 4" />;
}
