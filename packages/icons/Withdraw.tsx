import { Icon, type IconProps } from './Icon';

export function Withdraw(props: IconProps) {
  return <Icon {...props} line="M12 15.5V4M7 9l5-5 5 5M4.5 20h15" />;
}
