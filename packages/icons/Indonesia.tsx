/*
 * A red half over a white half, meeting at y = 12, with a faint rim that marks the edge on a white
 * ground too.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

/**
 * Both loops of the rim run the same way, so without evenodd the tint would cover the whole flag.
 */
export function Indonesia(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path d="M2 12V7A2.5 2.5 0 0 1 4.5 4.5h15A2.5 2.5 0 0 1 22 7v5z" fill="#E12338" />
      <Path d="M2 12v5a2.5 2.5 0 0 0 2.5 2.5h15A2.5 2.5 0 0 0 22 17V12z" fill="white" />
      <Path
        d="M19.5 4.5H4.5A2.5 2.5 0 0 0 2 7V17a2.5 2.5 0 0 0 2.5 2.5h15A2.5 2.5 0 0 0 22 17V7a2.5 2.5 0 0 0-2.5-2.5zm0 .5H4.5a2 2 0 0 0-2 2V17a2 2 0 0 0 2 2h15a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2z"
        fill="#020203"
        fillRule="evenodd"
        fillOpacity={0.1}
      />
    </Svg>
  );
}
