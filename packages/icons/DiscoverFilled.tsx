import { Icon, type IconProps } from './Icon';

export function DiscoverFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M15.49 16.73l4.14 4.14a.88.88 0 0 0 1.24-1.24l-4.14-4.14A7.63 7.63 0 0 0 5.36 5.36 7.62 7.62 0 0 0 15.49 16.73zM10.75 6.75c.39 2.54 1.46 3.61 4 4-2.54.39-3.61 1.46-4 4-.39-2.54-1.46-3.61-4-4 2.54-.39 3.61-1.46 4-4z"
    />
  );
}
