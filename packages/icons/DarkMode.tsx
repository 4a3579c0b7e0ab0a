import { Icon, type IconProps } from './Icon';

export function DarkMode(props: IconProps) {
  return (
    <Icon {...props} line="M20.25 14.25A8.5 8.5 0 0 1 6.06 17.94 8.5 8.5 0 0 1 9.75 3.75a7.42 7.42 0 0 0 10.5 10.5z" />
  );
}
