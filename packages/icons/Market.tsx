/*
 * Three outlined bars standing on y = 20, with tops at 13, 8.5 and 4, so they rise to the right.
 */
import { Icon, type IconProps } from './Icon';

export function Market(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M4.75 13H6a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4.75a1 1 0 0 1-1-1V14a1 1 0 0 1 1-1zm6.63-4.5h1.25a1 1 0 0 1 1 1V19a1 1 0 0 1-1 1H11.38a1 1 0 0 1-1-1V9.5a1 1 0 0 1 1-1zM18 4h1.25a1 1 0 0 1 1 1V19a1 1 0 0 1-1 1H18a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1z"
    />
  );
}
