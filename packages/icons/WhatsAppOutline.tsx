import { Icon, type IconProps } from './Icon';

export function WhatsAppOutline(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M12 3.5a8.5 8.5 0 0 1 8.26 10.65A8.5 8.5 0 0 1 7.85 19.4L3.5 20.5l1.15-4.25A8.5 8.5 0 0 1 12 3.5zm-3 5c-.7.8-.7 2 .5 3.75 1.2 1.7 2.7 2.9 4.2 3.1.9.1 1.7-.4 2-1.1L13.7 13l-1 .75c-1-.5-1.75-1.3-2.2-2.25l.7-1z"
    />
  );
}
