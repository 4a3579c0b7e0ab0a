import { Icon, type IconProps } from './Icon';

export function Explore(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3.5 12a8.5 8.5 0 0 0 17 0 8.5 8.5 0 0 0-17 0zM14.71 8.63a.5.5 0 0 1 .66.66L13.55 13.4a.3.3 0 0 1-.15.15L9.29 15.37a.5.5 0 0 1-.66-.66l1.82-4.11a.3.3 0 0 1 .15-.15z"
    />
  );
}
