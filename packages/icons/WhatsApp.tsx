import { Path, Svg, type SvgProps } from 'react-native-svg';
import { pen } from './Icon';

export function WhatsApp(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#1FAF54" />
      <Path
        {...pen}
        d="M16 9.2a6.8 6.8 0 0 1 6.6 8.52 6.8 6.8 0 0 1-9.92 4.2L9.2 22.8l.92-3.4A6.8 6.8 0 0 1 16 9.2zm-2.4 4c-.56.64-.56 1.6.4 3 .96 1.36 2.16 2.32 3.36 2.48.72.08 1.36-.32 1.6-.88l-1.6-1-.8.6c-.8-.4-1.4-1.04-1.76-1.8l.56-.8z"
        stroke="white"
      />
    </Svg>
  );
}
