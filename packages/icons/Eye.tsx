/*
 * An almond outline around a ring of radius 2.75, both in one path and one colour.
 */
import { Icon, type IconProps } from './Icon';

export function Eye(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M2.75 12C4.6 8.25 7.9 6 12 6c4.1 0 7.4 2.25 9.25 6C19.4 15.75 16.1 18 12 18c-4.1 0-7.4-2.25-9.25-6zm6.5 0a2.75 2.75 0 0 0 5.5 0 2.75 2.75 0 0 0-5.5 0z"
    />
  );
}
