/*
 * A letter f stroked in white over a blue disc, with both colours fixed rather than themed.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

/**
 * strokeWidth has to follow the pen spread, or the pen's 1.75 would replace 3.25.
 */
export function Facebook(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#1877F2" />
      <Path {...pen} d="M21 9H19.5a3.25 3.25 0 0 0-3.25 3.25V25m-4-8h7.5" stroke="white" strokeWidth={3.25} />
    </Svg>
  );
}
