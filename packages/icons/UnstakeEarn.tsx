import { Icon, type IconProps } from './Icon';

export function UnstakeEarn(props: IconProps) {
  return (
    <Icon
      {...props}
      color={props.color || null}
      line="M19 13v4.5A2.5 2.5 0 0 1 16.5 20H6.5A2.5 2.5 0 0 1 4 17.5V7.5A2.5 2.5 0 0 1 6.5 5H11m9-1-9.5 9.5m4-9.5H20V9.5"
    />
  );
}
