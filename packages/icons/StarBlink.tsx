/*
 * A large and a small four-pointed star with a dot; a falsy color becomes null and so falls back
 * to inkPrimary.
 */
import { Icon, type IconProps } from './Icon';

export function StarBlink(props: IconProps) {
  return (
    <Icon
      {...props}
      color={props.color || null}
      line="M9.5 6c.69 4.45 2.55 6.31 7 7-4.45.69-6.31 2.55-7 7-.69-4.45-2.55-6.31-7-7 4.45-.69 6.31-2.55 7-7zM18 2.75c.32 2.07 1.18 2.93 3.25 3.25-2.07.32-2.93 1.18-3.25 3.25C17.68 7.18 16.82 6.32 14.75 6c2.07-.32 2.93-1.18 3.25-3.25zm.5 15.75h.01"
    />
  );
}
