/*
 * Draws the Discord mark on a canvas of 32 units, in fixed colours that the caller's props do not
 * change. The eyes are subpaths of the white face, and `evenodd` makes them holes through which
 * the disc shows.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function DiscordColored(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#5865F2" />
      <Path
        d="M16 10.88c.8 0 1.6.08 2.4.24l.48-.96c1.12.16 2.24.56 3.2 1.04 1.52 2.4 2.08 5.12 1.84 8-1.2 1.04-2.56 1.76-4 2.16l-.96-1.44c-.96.32-1.92.4-2.96.4-1.04 0-2-.08-2.96-.4l-.96 1.44c-1.44-.4-2.8-1.12-4-2.16-.24-2.88.32-5.6 1.84-8 .96-.48 2.08-.88 3.2-1.04l.48.96c.8-.16 1.6-.24 2.4-.24zm1.6 6.08a1.36 1.36 0 0 1 1.92-1.92 1.36 1.36 0 0 1-1.92 1.92zM12.08 16a1.36 1.36 0 0 0 2.72 0 1.36 1.36 0 0 0-2.72 0z"
        fill="white"
        fillRule="evenodd"
      />
    </Svg>
  );
}
