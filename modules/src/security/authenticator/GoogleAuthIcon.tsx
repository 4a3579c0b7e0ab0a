/*
 * Draws one upright rounded bar eight times, turned about the centre of the picture. Callers'
 * props are spread last, so they override the default size.
 */
import { Rect, Svg, type SvgProps } from 'react-native-svg';

/**
 * One colour for each arm, 45 degrees apart and clockwise from the top: index 2 is turned by 90
 * and points right.
 */
const ARMS = ['#1A73E8', '#EA4335', '#FBBC04', '#34A853', '#1A73E8', '#EA4335', '#FBBC04', '#34A853'];

/** The mark of the authenticator app: an asterisk of rounded arms. */
export const GoogleAuthIcon = (props: SvgProps) => (
  <Svg width={280} height={200} viewBox="0 0 280 200" fill="none" aria-hidden {...props}>
    {ARMS.map((color, index) => (
      <Rect
        key={index}
        x={126}
        y={22}
        width={28}
        height={78}
        rx={14}
        fill={color}
        transform={`rotate(${index * 45} 140 100)`}
      />
    ))}
  </Svg>
);
