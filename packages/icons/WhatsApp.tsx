/*
 * Draws a white speech bubble with a handset on a green disc, straight into an Svg and without the
 * theme. The caller's props come last on the Svg, so they can change its size and crop but not the
 * shapes' fixed colours.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

export function WhatsApp(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#1FAF54" />
      <Path
        {...pen}
        d="M16 7.93a8.07 8.07 0 0 1 7.84 10.11 8.08 8.08 0 0 1-11.78 4.99L7.93 24.08l1.09-4.04A8.08 8.08 0 0 1 16 7.93z"
        stroke="white"
      />
      <Path
        d="M13.44 12.1c.47-.28.95-.09 1.13.38l.58 1.33c.09.38 0 .76-.29 1.05l-.47.48c.47 1.04 1.33 1.9 2.37 2.37l.48-.57c.28-.29.66-.38 1.04-.19l1.33.66c.47.2.57.67.38 1.14-.48.95-1.33 1.43-2.38 1.24-3.04-.57-5.31-2.85-5.79-5.7-.09-.95.66-1.81 1.62-2.19z"
        fill="white"
      />
    </Svg>
  );
}
