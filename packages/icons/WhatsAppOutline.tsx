/*
 * Gives Icon two shapes on top of the caller's props: the speech bubble as `line` and the handset
 * inside it as `solid`.
 */
import { Icon, type IconProps } from './Icon';

export function WhatsAppOutline(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M12 3.5a8.5 8.5 0 0 1 8.26 10.65A8.5 8.5 0 0 1 7.85 19.4L3.5 20.5l1.15-4.25A8.5 8.5 0 0 1 12 3.5z"
      solid="M9.3 7.9c.5-.3 1-.1 1.2.4l.6 1.4c.1.4 0 .8-.3 1.1l-.5.5c.5 1.1 1.4 2 2.5 2.5l.5-.6c.3-.3.7-.4 1.1-.2l1.4.7c.5.2.6.7.4 1.2-.5 1-1.4 1.5-2.5 1.3-3.2-.6-5.6-3-6.1-6-.1-1 .7-1.9 1.7-2.3z"
    />
  );
}
