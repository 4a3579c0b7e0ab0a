/*
 * A bell crossed by a slash from 4 4 to 20 20; its outline is broken where the slash passes
 * through.
 */
import { Icon, type IconProps } from './Icon';

export function NotificationOff(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M12 3.5c-1.5 0-2.87.55-3.92 1.46M6.01 9.13C6 9.25 6 9.38 6 9.5v3.25c0 .9-.3 1.75-.85 2.45l-.65.85c-.17.23-.2.53-.07.78.13.26.39.42.67.42h9m5.55-.71c.01-.18-.04-.35-.15-.49l-.65-.85c-.55-.7-.85-1.56-.85-2.45V9.5c0-3.31-2.69-6-6-6m-2 17h4M4 4 20 20"
    />
  );
}
