import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg, type SvgProps } from 'react-native-svg';

export function DovraInitialIcon(props: SvgProps) {
  const id = useId();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor="#0A68F4" />
          <Stop offset="1" stopColor="#3DFFB9" />
        </LinearGradient>
      </Defs>
      <Path
        d="M5 3h6.2a9 9 0 0 1 0 18H5a1.5 1.5 0 0 1-1.5-1.5V4.5A1.5 1.5 0 0 1 5 3zM7.6 16.7c4.9.7 8.7-3.1 8.5-8.9-4.9-.7-8.7 3.1-8.5 8.9z"
        fill={`url(#${id})`}
        fillRule="evenodd"
      />
    </Svg>
  );
}
