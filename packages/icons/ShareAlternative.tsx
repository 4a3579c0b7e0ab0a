/*
 * Three rings of radius 2.75 joined by two lines, which run from edge to edge and stay out of the
 * rings.
 */
import { Icon, type IconProps } from './Icon';

export function ShareAlternative(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M14.5 5.75a2.75 2.75 0 0 0 5.5 0 2.75 2.75 0 0 0-5.5 0zM3.5 12A2.75 2.75 0 0 0 9 12a2.75 2.75 0 0 0-5.5 0zm11 6.25a2.75 2.75 0 0 0 5.5 0 2.75 2.75 0 0 0-5.5 0zm-5.85-7.6 6.2-3.6m-6.2 6.3 6.2 3.6"
    />
  );
}
