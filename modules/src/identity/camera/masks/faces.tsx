/*
 * Draws a dimmed rectangle, stretched to its parent, in which the even-odd rule leaves a hole
 * shaped like a face. The same curve is drawn again as a dashed line round the hole.
 */
import Svg, { Path } from 'react-native-svg';

const line = { stroke: '#FFF', strokeWidth: 2, strokeLinecap: 'round' } as const;

/** Fills its place, and keeps all outside the face dark. */
export const FaceOutline = ({ dim }: { dim: string }) => (
  <Svg width="100%" height="100%" viewBox="0 0 100 125" preserveAspectRatio="none" fill="none" aria-hidden>
    <Path
      d="M0 0h100v125H0ZM50 5C26 5 12 24 12 53c0 35 18 67 38 67s38-32 38-67C88 24 74 5 50 5Z"
      fill={dim}
      fillRule="evenodd"
    />
    <Path d="M50 5C26 5 12 24 12 53c0 35 18 67 38 67s38-32 38-67C88 24 74 5 50 5Z" {...line} strokeDasharray="5 4" />
  </Svg>
);
