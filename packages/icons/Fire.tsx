/*
 * A filled flame on a grid of 16; size and viewBox precede the spread, so callers can replace
 * them.
 */
import { Icon, type IconProps } from './Icon';

export function Fire(props: IconProps) {
  return (
    <Icon
      width={16}
      height={16}
      viewBox="0 0 16 16"
      {...props}
      token="alertWarning"
      solid="M8.5 1.5C8.9 3.9 13 5.7 13 9.7a5 5 0 0 1-10 0C3 7.8 4 6.5 5 5.5c.2 1 .7 1.7 1.3 2 0-2 .7-4.5 2.2-6z"
    />
  );
}
