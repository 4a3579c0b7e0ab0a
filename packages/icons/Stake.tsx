/*
 * A closed padlock: both ends of the shackle reach the body at y = 10.5.
 */
import { Icon, type IconProps } from './Icon';

export function Stake(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7.25 10.5h9.5a2.5 2.5 0 0 1 2.5 2.5v5a2.5 2.5 0 0 1-2.5 2.5H7.25A2.5 2.5 0 0 1 4.75 18V13a2.5 2.5 0 0 1 2.5-2.5zm.75 0v-3a4 4 0 0 1 8 0v3m-4 4v2"
    />
  );
}
