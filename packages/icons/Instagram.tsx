/*
 * A camera stroked in white over a coloured disc, on a grid of 32 with the shared pen.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

/**
 * The last step, h.01, is almost no length; the pen's round caps turn it into a dot.
 */
export function Instagram(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#D62976" />
      <Path
        {...pen}
        d="M12.85 8.35h6.3a4.5 4.5 0 0 1 4.5 4.5v6.3a4.5 4.5 0 0 1-4.5 4.5h-6.3a4.5 4.5 0 0 1-4.5-4.5v-6.3a4.5 4.5 0 0 1 4.5-4.5zM12.4 16a3.6 3.6 0 0 0 7.2 0 3.6 3.6 0 0 0-7.2 0zm7.87-4.27h.01"
        stroke="white"
      />
    </Svg>
  );
}
