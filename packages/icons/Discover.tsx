import { Icon, type IconProps } from './Icon';

export function Discover(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4 10.75a6.75 6.75 0 0 0 13.5 0 6.75 6.75 0 0 0-13.5 0zM15.6 15.6l4.65 4.65m-9.5-12.5v6m-3-3h6"
    />
  );
}
