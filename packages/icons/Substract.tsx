import { Icon, type IconProps } from './Icon';

export function Substract(props: IconProps) {
  return <Icon {...props} line="M5 12H19" />;
}
