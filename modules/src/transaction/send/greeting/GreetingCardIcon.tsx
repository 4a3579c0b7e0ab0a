/*
 * Draws two tilted cards that overlap, the yellow one first so that the purple one lies on top.
 */
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * The star is drawn around the origin, so scale changes its size in place and translate sets its
 * centre.
 */
const SPARKLE = 'M0-4.5C.6-1.4 1.4-.6 4.5 0 1.4.6.6 1.4 0 4.5-.6 1.4-1.4.6-4.5 0-1.4-.6-.6-1.4 0-4.5z';
/**
 * Each string also serves as the React key, so no two may be alike.
 */
const sparkles = ['translate(18 15)', 'translate(29 26) scale(0.7)', 'translate(12 31) scale(0.8)'];

/** Two cards for friends. They look the same in the dark, as cards do. */
export const GreetingCardIcon = (props: SvgProps) => (
  <Svg width={84} height={68} viewBox="0 0 84 68" fill="none" {...props}>
    <G transform="translate(39 7) rotate(12)">
      <Rect width={36} height={48} rx={5} fill="#F2B33D" />
      <Path d="M26.5 11 17 26h6.5L21.5 37 31 22h-6.5z" fill="#FFFFFF" />
    </G>
    <G transform="translate(5 15) rotate(-10)">
      <Rect width={36} height={46} rx={5} fill="#4B3FC4" stroke="#FFFFFF" strokeWidth={2} />
      {sparkles.map((transform) => (
        <Path key={transform} d={SPARKLE} transform={transform} fill="#FFFFFF" />
      ))}
    </G>
  </Svg>
);
