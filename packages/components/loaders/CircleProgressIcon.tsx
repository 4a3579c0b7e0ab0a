import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

/** An open ring that fades out towards its tail. */
export function CircleProgressIcon(props: SvgProps) {
  // Ids in SVG are global to a web page: with one shared id, all rings would lose their gradient with the first.
  const tail = `tail${useId().replace(/\W/g, '')}`;
  return (
    <Svg width={102} height={103} viewBox="0 0 102 103" {...props}>
      <Defs>
        <LinearGradient id={tail} x1="19.355%" y1="70.674%" x2="100.973%" y2="75.093%">
          <Stop offset="0%" stopColor="#2EDCD2" stopOpacity={0} />
          <Stop offset="100%" stopColor="#0A50E2" />
        </LinearGradient>
      </Defs>
      <G fill="none" fillRule="evenodd" transform="translate(0 1)">
        <Circle cx={51} cy={51} r={51} />
        <Path
          fill={`url(#${tail})`}
          d="M51 0a51 51 0 1 1-51 51 2.5 2.5 0 0 1 5 0A46 46 0 1 0 51 5a2.5 2.5 0 0 1 0-5Z"
        />
      </G>
    </Svg>
  );
}
