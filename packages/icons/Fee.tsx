/*
 * An outlined price tag whose hole is a 0.4 square, thickened to a dot by the round pen.
 */
import { Icon, type IconProps } from './Icon';

export function Fee(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4 6A2 2 0 0 1 6 4h5.7c.65 0 1.3.25 1.75.75l6.5 6.5a2.5 2.5 0 0 1 0 3.5l-5.2 5.2a2.5 2.5 0 0 1-3.5 0l-6.5-6.5A2.5 2.5 0 0 1 4 11.7zM8.3 8.3h.4v.4H8.3z"
    />
  );
}
