/*
 * A filled compass: the needle lies inside the disc as a second shape, so Icon's even-odd fill
 * leaves it open.
 */
import { Icon, type IconProps } from './Icon';

export function ExploreFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M5.37 18.63A9.38 9.38 0 0 1 12 2.63a9.37 9.37 0 0 1 0 18.75 9.38 9.38 0 0 1-6.63-2.75zM15.02 7.81 10.07 9.83a.45.45 0 0 0-.24.24L7.81 15.02a.9.9 0 0 0 1.17 1.17l4.95-2.02a.45.45 0 0 0 .24-.24l2.02-4.95a.9.9 0 0 0-1.17-1.17z"
    />
  );
}
