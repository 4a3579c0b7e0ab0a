/*
 * Draws a white screen on a red disc; the even-odd rule leaves the triangle inside the screen
 * unfilled, so the red shows through as the play sign.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function Youtube(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#E62117" />
      <Path
        d="M21.5 9.5h-11a4 4 0 0 0-4 4v5a4 4 0 0 0 4 4h11a4 4 0 0 0 4-4v-5a4 4 0 0 0-4-4zM14 13.59v4.82a.4.4 0 0 0 .6.35l4.2-2.41a.4.4 0 0 0 0-.7l-4.2-2.41a.4.4 0 0 0-.6.35z"
        fill="white"
        fillRule="evenodd"
      />
    </Svg>
  );
}
