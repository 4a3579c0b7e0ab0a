import { Icon, type IconProps } from './Icon';

export function Send(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M8 9.5H6.5A2.5 2.5 0 0 0 4 12v5.5A2.5 2.5 0 0 0 6.5 20h11A2.5 2.5 0 0 0 20 17.5V12a2.5 2.5 0 0 0-2.5-2.5H16M12 15V3.5M8 7.25l4-4 4 4"
    />
  );
}
