import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

export function Instagram(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#D62976" />
      <Path
        {...pen}
        d="M13.2 9.2h5.6a4 4 0 0 1 4 4v5.6a4 4 0 0 1-4 4H13.2a4 4 0 0 1-4-4V13.2a4 4 0 0 1 4-4zM12.8 16a3.2 3.2 0 0 0 6.4 0 3.2 3.2 0 0 0-6.4 0zm7-3.8h.01"
        stroke="white"
      />
    </Svg>
  );
}
