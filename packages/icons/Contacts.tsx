/*
 * Draws an address book: a rounded cover, two binding marks on its left edge, and a head and
 * shoulders inside.
 */
import { Icon, type IconProps } from './Icon';

export function Contacts(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7.5 3.5h10A2.5 2.5 0 0 1 20 6V18a2.5 2.5 0 0 1-2.5 2.5H7.5A2.5 2.5 0 0 1 5 18V6A2.5 2.5 0 0 1 7.5 3.5zM3 8.5H6.5M3 15.5H6.5m4-5.75a2.25 2.25 0 0 0 4.5 0 2.25 2.25 0 0 0-4.5 0zM8.9 16.5c.5-1.8 2-2.75 3.85-2.75 1.85 0 3.35.95 3.85 2.75"
    />
  );
}
