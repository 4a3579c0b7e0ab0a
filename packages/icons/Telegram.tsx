/*
 * A white paper plane on a blue disc of 32, with both colours fixed.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

/**
 * The slit in the plane is a second shape in its path, and evenodd keeps it open.
 */
export function Telegram(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#229ED9" />
      <Path
        d="M15.71 23.92 24.04 8.73a.86.86 0 0 0-1.08-1.2L6.3 14.39a.86.86 0 0 0 .02 1.59l5.3 2.07 2.56 5.8a.86.86 0 0 0 1.53.07zm1.82-11.65-5.39 4.41a.59.59 0 0 0 .74.91l5.39-4.4a.59.59 0 0 0-.74-.92z"
        fill="white"
        fillRule="evenodd"
      />
    </Svg>
  );
}
