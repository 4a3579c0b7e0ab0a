/*
 * An arrow entering a box through its open upper right corner; the box stands on two short feet.
 */
import { Icon, type IconProps } from './Icon';

export function StakeEarn(props: IconProps) {
  return (
    <Icon
      {...props}
      color={props.color || null}
      line="M13 4H6.5A2.5 2.5 0 0 0 4 6.5v10A2.5 2.5 0 0 0 6.5 19h10A2.5 2.5 0 0 0 19 16.5V11m1.25-7.25L11.5 12.5m0-5v5h5M7.5 19v1.25m8-1.25v1.25"
    />
  );
}
