/*
 * The solid star; its tips use radius 1.58, about Rating's 0.7 plus half the pen's 1.75.
 */
import { Icon, type IconProps } from './Icon';

export function RatingFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M10.59 4.09a1.58 1.58 0 0 1 2.82 0L15.34 8l4.32.63a1.58 1.58 0 0 1 .87 2.68l-3.12 3.05.74 4.3a1.58 1.58 0 0 1-2.29 1.66L12 18.29 8.14 20.32a1.58 1.58 0 0 1-2.29-1.66l.74-4.3L3.46 11.31a1.57 1.57 0 0 1 .88-2.68L8.66 8z"
    />
  );
}
