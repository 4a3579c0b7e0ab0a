/*
 * Icons for the channels by which a code can be sent, and a lookup from channel to icon. Colours
 * go through usePaint, and the caller's props come last on the Svg, so they override the default
 * size.
 */
import { OTPChannel } from 'packages/auth/account';
import { usePaint } from 'packages/icons/Icon';
import type { ReactNode } from 'react';
import { Path, Svg, type SvgProps } from 'react-native-svg';

type IconProps = Omit<SvgProps, 'color'> & { color?: string };

/** A message with three dots. */
export function SMSIcon(props: IconProps) {
  // With the evenodd rule the inner outline hollows out the bubble, and the dots within it are
  // filled again.
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" fill="none" {...props}>
      <Path
        d="M3.6 1h10.8A2.6 2.6 0 0 1 17 3.6v7.1a2.6 2.6 0 0 1-2.6 2.6H9.3l-3.9 3.2a.85.85 0 0 1-1.4-.65V13.3h-.4A2.6 2.6 0 0 1 1 10.7V3.6A2.6 2.6 0 0 1 3.6 1zm0 1.5a1.1 1.1 0 0 0-1.1 1.1v7.1c0 .6.5 1.1 1.1 1.1h1.15c.4 0 .75.35.75.75v1.9l2.85-2.35a1.2 1.2 0 0 1 .75-.3h5.3c.6 0 1.1-.5 1.1-1.1V3.6c0-.6-.5-1.1-1.1-1.1zM5.5 8.2a1 1 0 1 0 0-2 1 1 0 0 0 0 2zm3.5 0a1 1 0 1 0 0-2 1 1 0 0 0 0 2zm3.5 0a1 1 0 1 0 0-2 1 1 0 0 0 0 2z"
        fill={usePaint(undefined)}
        fillRule="evenodd"
      />
    </Svg>
  );
}

/** The mark of the messenger: a handset in a bubble. */
export function WhatsappIcon({ color, ...props }: IconProps) {
  // The viewBox starts at 3, 3 because the path is drawn between 3 and 21; from 0, 0 it would be
  // shifted and cut off.
  return (
    <Svg width={14} height={14} viewBox="3 3 18 18" fill="none" {...props}>
      <Path
        d="M12 3a9 9 0 1 1-4.27 16.92L3.3 21l1.12-4.3A9 9 0 0 1 12 3zm0 1.6a7.4 7.4 0 0 0-6.25 11.36l.2.32-.6 2.34 2.42-.6.3.18A7.4 7.4 0 1 0 12 4.6zM9.3 7.9c.5-.3 1-.1 1.2.4l.6 1.4c.1.4 0 .8-.3 1.1l-.5.5c.5 1.1 1.4 2 2.5 2.5l.5-.6c.3-.3.7-.4 1.1-.2l1.4.7c.5.2.6.7.4 1.2-.5 1-1.4 1.5-2.5 1.3-3.2-.6-5.6-3-6.1-6-.1-1 .7-1.9 1.7-2.3z"
        fill={usePaint(color)}
        fillRule="evenodd"
      />
    </Svg>
  );
}

/**
 * Built once when the module loads and shared by all cards.
 */
const icons: Record<string, ReactNode> = {
  [OTPChannel.whatsapp]: <WhatsappIcon width={22} height={22} />,
  [OTPChannel.sms]: <SMSIcon width={20} height={20} />,
};

/**
 * Undefined for a channel that is not in the table, so callers must cope without an icon.
 */
export const getChannelIcon = (channel: string): ReactNode => icons[channel];
