/*
 * An arrow leaving an open corner, the counterpart of StakeEarn.
 */
import { Icon, type IconProps } from './Icon';

export function UnstakeEarn(props: IconProps) {
  return (
    <Icon {...props} color={props.color || null} line="M4 8.5v9A2.5 2.5 0 0 0 6.5 20h9M20 4 9.5 14.5M13.5 4H20v6.5" />
  );
}
