/*
 * A box left open at its upper right, where an arrow leaves through the gap.
 */
import { Icon, type IconProps } from './Icon';

export function ExternalLink(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M10 5H7A2.5 2.5 0 0 0 4.5 7.5V17A2.5 2.5 0 0 0 7 19.5h9.5A2.5 2.5 0 0 0 19 17V14M14 4h6v6m0-6-8.5 8.5"
    />
  );
}
