import { Icon, type IconProps } from './Icon';

export function StakeEarn(props: IconProps) {
  return (
    <Icon
      {...props}
      color={props.color || null}
      line="M12 3.5v8m-3.25-3L12 11.75 15.25 8.5M7 7H6.5A2.5 2.5 0 0 0 4 9.5v7A2.5 2.5 0 0 0 6.5 19h11A2.5 2.5 0 0 0 20 16.5v-7A2.5 2.5 0 0 0 17.5 7H17M7 19v1.5M17 19v1.5m-9-5h8"
    />
  );
}
