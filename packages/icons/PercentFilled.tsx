/*
 * A scalloped badge, in productPrimary unless the caller gives a color, with a percent sign left
 * open in it.
 */
import { Icon, type IconProps } from './Icon';

/**
 * A solid has no stroke, so the slash is a closed capsule rather than a line.
 */
export function PercentFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      token="productPrimary"
      solid="M19.79 15.23a3.7 3.7 0 0 0 0-6.46 3.7 3.7 0 0 0-4.56-4.56 3.7 3.7 0 0 0-6.46 0A3.7 3.7 0 0 0 4.21 8.77a3.7 3.7 0 0 0 0 6.46 3.7 3.7 0 0 0 4.56 4.56 3.7 3.7 0 0 0 6.46 0 3.7 3.7 0 0 0 4.56-4.56zm-10.17.39 6-6a.88.88 0 0 0-1.24-1.24l-6 6a.87.87 0 0 0 1.24 1.24zM7.95 9.25a1.3 1.3 0 0 0 2.6 0 1.3 1.3 0 0 0-2.6 0zm5.5 5.5a1.3 1.3 0 0 0 2.6 0 1.3 1.3 0 0 0-2.6 0z"
    />
  );
}
