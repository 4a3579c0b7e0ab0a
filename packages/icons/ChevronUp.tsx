import { Icon, type IconProps } from './Icon';

export default function ChevronUp(props: IconProps) {
  return <Icon {...props} line="M18 15 12 9 6 15" />;
}
