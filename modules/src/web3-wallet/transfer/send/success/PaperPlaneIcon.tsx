/*
 * Draws a round badge with a paper plane among three clouds, hidden from screen readers. The
 * caller's props are spread last, so they win over the size given here, and the view box scales
 * the drawing to fit.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * These two stay the same in each theme; only the disc at the back follows it.
 */
const CLOUD = '#C7D9FF';
const PLANE = '#0A68F4';

/** Something is on its way. */
export function PaperPlaneIcon(props: SvgProps) {
  const { colors } = useTheme();
  // Shared by both halves of the plane, so that their outlines match.
  const pen = { stroke: PLANE, strokeWidth: 2, strokeLinejoin: 'round' } as const;
  return (
    <Svg width={97} height={96} viewBox="0 0 97 96" fill="none" aria-hidden {...props}>
      <Defs>
        <ClipPath id="badge">
          <Circle cx={48.5} cy={48} r={48} />
        </ClipPath>
      </Defs>
      <Rect x={0.5} width={96} height={96} rx={48} fill={colors.canvasPrimary} />
      <G clipPath="url(#badge)">
        <Circle cx={48.5} cy={48} r={40} fill="#FFFFFF" />
        <Path d="M10 72c0-6 5-10 10-9 2-7 13-8 16-1 6-2 11 3 10 10Z" fill={CLOUD} />
        <Path d="M58 82c0-5 4-8 8-7 2-6 11-6 13 0 5-1 9 2 8 7Z" fill={CLOUD} />
        <Path d="M62 24c0-4 3-6 6-5 2-5 9-5 11 0 4-1 7 1 6 5Z" fill={CLOUD} />
        <Path d="m24 45 48-20-13 46-13-14Z" fill="#FFFFFF" {...pen} />
        <Path d="m46 57 26-32-35 25 1 17Z" fill="#FFFFFF" strokeLinecap="round" {...pen} />
      </G>
    </Svg>
  );
}
