/*
 * Draws a white X on a near-black disc with fixed colours; the caller's props can still override
 * the Svg's size of 32.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

export function XFormerlyTwitter(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#0F1419" />
      <Path {...pen} d="M8.8 8.8h3.83L23.2 23.2H19.38zm13.72 0-5.47 6.03M9.48 23.2l5.47-6.03" stroke="white" />
    </Svg>
  );
}
