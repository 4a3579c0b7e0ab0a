/*
 * Draws a car from the front, with a short stroke for each headlight and each wheel.
 */
import { Icon, type IconProps } from './Icon';

export function Car(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4.75 11.25 6.4 6.3A2 2 0 0 1 8.3 5h7.4a2 2 0 0 1 1.9 1.3l1.65 4.95m-13.75 0h13a2 2 0 0 1 2 2V15.5a2 2 0 0 1-2 2H5.5a2 2 0 0 1-2-2V13.25a2 2 0 0 1 2-2zM6 17.5v2m12-2v2M7 14.4H8m8 0h1"
    />
  );
}
