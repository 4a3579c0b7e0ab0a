import { Icon, type IconProps } from './Icon';

export function DVQOutline(props: IconProps) {
  return <Icon {...props} line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM9 8h2.5a4 4 0 0 1 0 8H9z" />;
}
