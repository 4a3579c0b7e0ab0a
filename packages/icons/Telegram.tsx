import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

export function Telegram(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#229ED9" />
      <Path {...pen} d="M22.8 9.6 9.2 15.2 13.8 17 16 22zm-9 7.4 9-7.4" stroke="white" />
    </Svg>
  );
}
