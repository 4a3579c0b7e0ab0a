/*
 * Fills a short bar and strokes a framed, rising chart around it. The chart is a child path, so
 * its stroke is worked out here from the caller's color.
 */
import { Path } from 'react-native-svg';
import { Icon, type IconProps, pen, usePaint } from './Icon';

export function DovraProFutures(props: IconProps) {
  const paint = usePaint(props.color);
  return (
    <Icon {...props} solid="M9 15.75h6a1 1 0 0 1 0 2H9a1 1 0 0 1 0-2z">
      <Path
        {...pen}
        d="M7 3H17a3 3 0 0 1 3 3V18a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V6A3 3 0 0 1 7 3zM8.25 13 11 10.25l1.5 1.5 3.25-3.5m-3-.75H16v3"
        stroke={paint}
        strokeWidth={2}
      />
    </Icon>
  );
}
