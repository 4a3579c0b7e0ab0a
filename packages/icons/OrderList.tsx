import { Icon, type IconProps } from './Icon';

export function OrderList(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7 3.5H17A2.5 2.5 0 0 1 19.5 6V18A2.5 2.5 0 0 1 17 20.5H7A2.5 2.5 0 0 1 4.5 18V6A2.5 2.5 0 0 1 7 3.5zM8.35 8a.15.15 0 0 0 .3 0 .15.15 0 0 0-.3 0zm3.4 0h4m-7.4 4a.15.15 0 0 0 .3 0 .15.15 0 0 0-.3 0zm3.4 0h4m-7.4 4a.15.15 0 0 0 .3 0 .15.15 0 0 0-.3 0zm3.4 0h4"
    />
  );
}
