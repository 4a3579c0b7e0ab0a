/*
 * Fills the silhouette of an apple with a separate leaf above it; a default export, so imported
 * without braces.
 */
import { Icon, type IconProps } from './Icon';

export default function Apple(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M8 6.9c1.8 0 2.9 1 4 1 1.1 0 2.2-1 4-1 1.64 0 2.95.75 3.8 2a3.4 3.4 0 0 0 .83 6.31c-.73 3.22-2.83 6.09-4.93 6.09-1.4 0-2-.8-3.7-.8-1.7 0-2.3.8-3.7.8-2.6 0-5.2-4.4-5.2-8.4 0-3.5 1.9-6 4.9-6zm3.9-.7c-.2-2.4 1.3-4.2 3.7-4.6.2 2.4-1.3 4.3-3.7 4.6z"
    />
  );
}
