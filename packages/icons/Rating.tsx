/*
 * A five-pointed star as one closed outline, its tips rounded with arcs of 0.7.
 */
import { Icon, type IconProps } from './Icon';

/**
 * This is a default export, while RatingFilled is a named one.
 */
export default function Rating(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M11.37 4.47a.7.7 0 0 1 1.26 0l2.02 4.09a.5.5 0 0 0 .37.28l4.52.65a.7.7 0 0 1 .38 1.2l-3.26 3.18a.5.5 0 0 0-.15.44l.77 4.5a.7.7 0 0 1-1.01.74l-4.04-2.13a.5.5 0 0 0-.46 0L7.73 19.55a.7.7 0 0 1-1.01-.74l.77-4.5a.5.5 0 0 0-.15-.44L4.08 10.69a.7.7 0 0 1 .38-1.2l4.52-.65a.5.5 0 0 0 .37-.28z"
    />
  );
}
