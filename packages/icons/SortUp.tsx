/*
 * Sort with the lower chevron dimmed to 0.4.
 */
import { Path } from 'react-native-svg';
import { Icon, type IconProps, pen, usePaint } from './Icon';

/**
 * usePaint resolves the same color and default token as Icon, so both chevrons match.
 */
export function SortUp(props: IconProps) {
  const paint = usePaint(props.color);
  return (
    <Icon {...props} line="M7.5 9.5 12 5l4.5 4.5">
      <Path {...pen} d="M7.5 14.5 12 19l4.5-4.5" stroke={paint} opacity={0.4} />
    </Icon>
  );
}
