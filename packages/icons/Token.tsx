/*
 * A ring of radius 8.5 around a diamond whose corners are rounded by 0.5.
 */
import { Icon, type IconProps } from './Icon';

export function Token(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zm8.15-3.9a.5.5 0 0 1 .7 0l3.55 3.55a.5.5 0 0 1 0 .7L12.35 15.9a.5.5 0 0 1-.7 0L8.1 12.35a.5.5 0 0 1 0-.7z"
    />
  );
}
