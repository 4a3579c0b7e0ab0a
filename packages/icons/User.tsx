/*
 * A head and shoulders, in productPrimary unless the caller gives a color.
 */
import { Icon, type IconProps } from './Icon';

export function User(props: IconProps) {
  return (
    <Icon
      {...props}
      token="productPrimary"
      line="M8 8a4 4 0 0 0 8 0A4 4 0 0 0 8 8zM4.5 20c.9-3.5 3.8-5.5 7.5-5.5 3.7 0 6.6 2 7.5 5.5"
    />
  );
}
