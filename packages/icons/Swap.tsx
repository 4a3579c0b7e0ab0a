import { Icon, type IconProps } from './Icon';

/** One size wherever it stands: its tab gives every icon 24, and two coins need the room. */
export function Swap({ color }: Pick<IconProps, 'color'>) {
  return (
    <Icon
      color={color}
      width={25}
      height={25}
      viewBox="0 0 25 25"
      line="M3.5 9.5a6 6 0 0 0 12 0 6 6 0 0 0-12 0zM18 11.3a6 6 0 0 1-.5 11.95A6 6 0 0 1 11.3 18"
    />
  );
}
