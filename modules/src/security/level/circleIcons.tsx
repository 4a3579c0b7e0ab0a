/*
 * Draws two round status icons, a tick and an exclamation mark, on a 16 by 16 grid that scales
 * with the given width and height.
 */
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

const pen = { stroke: 'white', strokeWidth: 1.6, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const CircleSuccessIcon = ({ fill = '#1CCB21', ...props }: SvgProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...props}>
    <Circle cx={8} cy={8} r={8} fill={fill} />
    <Path {...pen} d="m4.7 8.2 2.3 2.3 4.3-4.7" />
  </Svg>
);

/**
 * The disc takes `color` here, not `fill` as in the icon above; a `fill` would go to the `Svg` and
 * leave the disc unchanged.
 */
export const CircleWarningIcon = ({ color = '#FFA009', ...props }: SvgProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...props}>
    <Circle cx={8} cy={8} r={8} fill={color} />
    <Path {...pen} d="M8 4.2v4.3" />
    <Circle cx={8} cy={11.5} r={1} fill="white" />
  </Svg>
);
