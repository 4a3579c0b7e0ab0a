/*
 * An open padlock: the shackle's right end stops at y = 5.65, clear of the body.
 */
import { Icon, type IconProps } from './Icon';

export function Unstake(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7.25 10.5h9.5a2.5 2.5 0 0 1 2.5 2.5v5a2.5 2.5 0 0 1-2.5 2.5H7.25A2.5 2.5 0 0 1 4.75 18V13a2.5 2.5 0 0 1 2.5-2.5zm.75 0V7a4 4 0 0 1 7.75-1.35M12 14.5v2"
    />
  );
}
