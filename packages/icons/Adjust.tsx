/*
 * Draws two slider tracks with round knobs, and passes an empty or missing color on as null.
 */
import { Icon, type IconProps } from './Icon';

export function Adjust(props: IconProps) {
  return (
    <Icon
      {...props}
      color={props.color || null}
      line="M4 8h7.5m7 0H20M4 16H5.5m7 0H20M12.25 8a2.75 2.75 0 0 0 5.5 0 2.75 2.75 0 0 0-5.5 0zm-6 8a2.75 2.75 0 0 0 5.5 0 2.75 2.75 0 0 0-5.5 0z"
    />
  );
}
