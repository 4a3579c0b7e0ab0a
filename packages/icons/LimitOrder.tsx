import { Icon, type IconProps } from './Icon';

export function LimitOrder(props: IconProps) {
  return <Icon {...props} line="M4 19l4.75-5 3.5 3L18 8.5M4 5h.01M8 5h.01M12 5h.01M16 5h.01M20 5h.01" />;
}
