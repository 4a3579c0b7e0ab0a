import { Icon, type IconProps } from './Icon';

/** One size wherever it stands: its tab gives every icon 24, and two coins need the room. */
export function SwapFilled({ color }: Pick<IconProps, 'color'>) {
  return (
    <Icon
      color={color}
      width={25}
      height={25}
      viewBox="0 0 25 25"
      solid="M4.64 14.36a6.88 6.88 0 0 1 9.72-9.72 6.88 6.88 0 0 1-9.72 9.72zM9.39 17.9A6.87 6.87 0 0 0 22.88 16 6.88 6.88 0 0 0 17.9 9.39 8.4 8.4 0 0 1 9.5 17.9a8.4 8.4 0 0 1-.11 0z"
    />
  );
}
