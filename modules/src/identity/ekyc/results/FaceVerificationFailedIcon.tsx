/*
 * Draws a fixed 160 by 130 picture: four finder corners, a face inside them and a round badge with
 * a cross at the lower right. The colours come from the current theme, and the badge is painted
 * after the face so that it lies on top.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path } from 'react-native-svg';

/**
 * Spread into the outlines; the finder corners set strokeWidth 4 after it and so override the 2.5.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A face in a finder, and a cross. */
export function FaceVerificationFailedIcon() {
  const { colors } = useTheme();
  return (
    <Svg width={160} height={130} viewBox="0 0 160 130" fill="none" aria-hidden>
      <Path
        d="M34 36V22a10 10 0 0 1 10-10h14M102 12h14a10 10 0 0 1 10 10v14M126 94v14a10 10 0 0 1-10 10h-14M58 118H44a10 10 0 0 1-10-10V94"
        stroke={colors.productPrimary}
        {...pen}
        strokeWidth={4}
      />
      <Path
        d="M52 60c0-22 11-34 28-34s28 12 28 34-11 40-28 40-28-18-28-40Z"
        fill={colors.canvasPrimary}
        stroke={colors.inkPrimary}
        {...pen}
      />
      <Path d="M70 60v3M90 60v3M71 84c5-5 13-5 18 0" stroke={colors.inkPrimary} {...pen} />
      <Circle cx={116} cy={96} r={16} fill={colors.canvasDanger} stroke={colors.canvasPrimary} strokeWidth={3} />
      <Path d="m110 90 12 12m0-12-12 12" stroke={colors.staticLight} {...pen} />
    </Svg>
  );
}
