/*
 * Draws a left arrow, with null for an empty or missing color.
 */
import { Icon, type IconProps } from './Icon';

export function Back(props: IconProps) {
  return <Icon {...props} color={props.color || null} line="M20 12H4.25M10.5 5.75 4.25 12l6.25 6.25" />;
}
