import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

export function Facebook(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#1877F2" />
      <Path {...pen} d="M20.5 9H19a3 3 0 0 0-3 3V25m-3.5-8h7" stroke="white" strokeWidth={3} />
    </Svg>
  );
}
