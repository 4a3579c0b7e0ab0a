import { Icon, type IconProps } from './Icon';

export function Download(props: IconProps) {
  return <Icon {...props} line="M12 4V15.5m-5-5 5 5 5-5M4.5 20h15" />;
}
