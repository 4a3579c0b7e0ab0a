/*
 * A wallet with its flap showing behind the top edge and a small square, thickened to a dot, as
 * the clasp.
 */
import { Icon, type IconProps } from './Icon';

export function Wallet(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M17.5 8V6.5a2 2 0 0 0-2-2H6A2.25 2.25 0 0 0 3.75 6.75V17a2.5 2.5 0 0 0 2.5 2.5H18A2.5 2.5 0 0 0 20.5 17V10.5A2.5 2.5 0 0 0 18 8H5.25a1.5 1.5 0 0 1-1.5-1.5M16.1 13.6h.3v.3h-.3z"
    />
  );
}
