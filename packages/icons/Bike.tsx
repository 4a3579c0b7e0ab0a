import { Icon, type IconProps } from './Icon';

export function Bike(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M2.75 16.5a3 3 0 0 0 6 0 3 3 0 0 0-6 0zm12.5 0a3 3 0 0 0 6 0 3 3 0 0 0-6 0zm-6.5 0h4.5l3-5.5M13.5 5.5h2l2.75 11M3.5 11h7l1 3"
    />
  );
}
