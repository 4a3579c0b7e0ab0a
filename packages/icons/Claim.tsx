import { Icon, type IconProps } from './Icon';

export function Claim(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M10.5 7a3.5 3.5 0 0 0 7 0 3.5 3.5 0 0 0-7 0zm-7 6.5H7L10 15h3.5a1.5 1.5 0 0 1 0 3H10m5-1 4-2.5c1.5-.9 2.5 1 1.2 2l-5.7 4H3.5"
    />
  );
}
