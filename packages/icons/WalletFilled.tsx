/*
 * Draws a filled wallet through Icon; its shape comes after the caller's props, so they cannot
 * replace it.
 */
import { Icon, type IconProps } from './Icon';

export function WalletFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M5.88 3.63a3 3 0 0 0-3 2.87V16.98a3.4 3.4 0 0 0 3.4 3.4h11.7a3.4 3.4 0 0 0 3.4-3.4V11.3a2.9 2.9 0 0 0-2.9-2.9H6.75a.7.7 0 0 1 0-1.4H17.77a.6.6 0 0 0 .61-.6V5.31a1.68 1.68 0 0 0-1.69-1.68zM14.85 14.1a1.4 1.4 0 0 0 2.8 0 1.4 1.4 0 0 0-2.8 0z"
    />
  );
}
