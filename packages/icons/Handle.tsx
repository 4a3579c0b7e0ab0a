/*
 * Six filled dots of radius 1.5 as a drag grip, in columns at x = 9 and 15 and rows at 6, 12 and
 * 18.
 */
import { Icon, type IconProps } from './Icon';

export function Handle(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M7.5 6a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0zm0 6a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0zm0 6a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0zm6-12a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0zm0 6a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0zm0 6a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0z"
    />
  );
}
