/*
 * A striped flag painted from back to front: white ground, red stripes, blue field, white dots,
 * and a faint rim on top. The order matters, because the blue field has to cover the left ends of
 * the upper stripes.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

/**
 * The height of 15 is split into seven stripes of about 2.14, four of them red. The blue field
 * ends at 13.07, which is four stripes down from 4.5.
 */
export function UnitedStatesAmerica(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        d="M4.5 4.5h15A2.5 2.5 0 0 1 22 7V17a2.5 2.5 0 0 1-2.5 2.5H4.5A2.5 2.5 0 0 1 2 17V7A2.5 2.5 0 0 1 4.5 4.5z"
        fill="white"
      />
      <Path
        d="M2 10.93V8.79H22v2.14zm0 4.28V13.07H22v2.14zM4.5 19.5h15a2.5 2.5 0 0 0 2.47-2.14H2.03A2.5 2.5 0 0 0 4.5 19.5zM21.97 6.64H2.03A2.5 2.5 0 0 1 4.5 4.5h15a2.5 2.5 0 0 1 2.47 2.14z"
        fill="#C8313E"
        fillRule="evenodd"
      />
      <Path d="M11.5 4.5v8.57H2V7A2.5 2.5 0 0 1 4.5 4.5z" fill="#2B3F87" />
      <Path
        d="M4 6.9a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0zm2.5 0a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0zM9 6.9a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0zM5.25 8.8a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0zm2.5 0a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0zM4 10.7a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0zm2.5 0a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0zm2.5 0a.5.5 0 0 0 1 0 .5.5 0 0 0-1 0z"
        fill="white"
        fillRule="evenodd"
      />
      <Path
        d="M19.5 4.5H4.5A2.5 2.5 0 0 0 2 7V17a2.5 2.5 0 0 0 2.5 2.5h15A2.5 2.5 0 0 0 22 17V7a2.5 2.5 0 0 0-2.5-2.5zm0 .5H4.5a2 2 0 0 0-2 2V17a2 2 0 0 0 2 2h15a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2z"
        fill="#020203"
        fillRule="evenodd"
        fillOpacity={0.1}
      />
    </Svg>
  );
}
