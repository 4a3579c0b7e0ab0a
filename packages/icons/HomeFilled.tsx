/*
 * The solid house is one closed outline, and its doorway is a notch cut up from the bottom edge,
 * not a hole.
 */
import { Icon, type IconProps } from './Icon';

export function HomeFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M13.5 3.59a2.37 2.37 0 0 0-3 0L4 8.87a2.37 2.37 0 0 0-.87 1.84V17.5A3.37 3.37 0 0 0 6.5 20.88h3.63V16.5a1.25 1.25 0 0 1 1.25-1.25h1.25a1.25 1.25 0 0 1 1.25 1.25v4.38H17.5a3.37 3.37 0 0 0 3.38-3.38V10.71A2.38 2.38 0 0 0 20 8.87z"
    />
  );
}
