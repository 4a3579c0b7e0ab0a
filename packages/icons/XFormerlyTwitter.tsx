import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

export function XFormerlyTwitter(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#0F1419" />
      <Path {...pen} d="M9.6 9.6H13l9.4 12.8H19zm12.2 0-5.12 5.68M10.2 22.4l5.12-5.68" stroke="white" />
    </Svg>
  );
}
