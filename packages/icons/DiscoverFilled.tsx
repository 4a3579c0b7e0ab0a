/*
 * Fills the lens of a magnifier; the star runs the other way round and so stays a hole. The handle
 * remains a line.
 */
import { Icon, type IconProps } from './Icon';

export function DiscoverFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M15.5 15.5l4.75 4.75"
      solid="M2.63 10.5a7.88 7.88 0 0 0 15.75 0 7.87 7.87 0 0 0-15.75 0zm8.22-4.05c.32 2.17 1.53 3.38 3.7 3.7a.35.35 0 0 1 0 .7c-2.17.32-3.38 1.53-3.7 3.7a.35.35 0 0 1-.7 0c-.32-2.17-1.53-3.38-3.7-3.7a.35.35 0 0 1 0-.7c2.17-.32 3.38-1.53 3.7-3.7a.35.35 0 0 1 .7 0z"
    />
  );
}
