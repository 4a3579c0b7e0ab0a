/*
 * Fills a warning triangle; the exclamation mark runs the other way round, which keeps it a hole.
 */
import { Icon, type IconProps } from './Icon';

export function AlertFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M9.53 5.64 3.05 16.53a2.87 2.87 0 0 0 2.47 4.35H18.48a2.88 2.88 0 0 0 2.47-4.35L14.47 5.64a2.88 2.88 0 0 0-4.94 0zm3.35 4.11v4a.88.88 0 0 1-1.75 0v-4a.88.88 0 0 1 1.75 0zM12 15.88h.01a.87.87 0 0 1 0 1.75H12a.87.87 0 0 1 0-1.75z"
    />
  );
}
