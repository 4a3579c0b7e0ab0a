import Svg, { Circle, Path } from 'react-native-svg';

/** A paper plane above clouds: on its way. */
export const OnProgress = () => (
  <Svg width={92} height={92} viewBox="0 0 92 92" fill="none" aria-hidden>
    <Circle cx={46} cy={46} r={46} fill="#fff" />
    <Path
      d="M14 66a9 9 0 0 1 9-9h2a11 11 0 0 1 21-3 8 8 0 0 1 12 7h4a7 7 0 0 1 0 14H23a9 9 0 0 1-9-9z"
      fill="#DCE6FF"
    />
    <Path
      d="M70 24 22 44l15 6 5 16 9-10 12 8zM37 50l33-26-28 29"
      stroke="#27379E"
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="#fff"
    />
  </Svg>
);
