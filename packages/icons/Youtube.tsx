import { Path, Svg, type SvgProps } from 'react-native-svg';

export function Youtube(props: SvgProps) {
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path d="M0 16a16 16 0 0 0 32 0A16 16 0 0 0 0 16z" fill="#E62117" />
      <Path
        d="M13.45 10.75l7.5 4.5a.87.87 0 0 1 0 1.5l-7.5 4.5a.87.87 0 0 1-1.32-.75v-9a.87.87 0 0 1 1.32-.75z"
        fill="white"
      />
    </Svg>
  );
}
