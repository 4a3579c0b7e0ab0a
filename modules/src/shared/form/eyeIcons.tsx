/*
 * Draws an eye, open or struck through, in the theme's primary ink. Both icons fill the same
 * outline; the second first cuts a diagonal band out of it with a mask and then lays a narrower
 * bar into the gap. The caller's props come after the defaults, so they can change the size.
 */
import { useTheme } from 'packages/tessel-ui';
import { useId } from 'react';
import Svg, { Defs, G, Mask, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Read with the even-odd rule, the circle of radius 112 is a hole in the eye, and the one of
 * radius 64 inside it is filled again as the pupil.
 */
const eye =
  'M256 96C144 96 58 172 20 245a24 24 0 0 0 0 22c38 73 124 149 236 149s198-76 236-149a24 24 0 0 0 0-22C454 172 368 96 256 96Zm0 272a112 112 0 1 1 0-224 112 112 0 0 1 0 224Zm0-176a64 64 0 1 0 0 128 64 64 0 0 0 0-128Z';
/**
 * About 48 wide against the 128 of the masked band, which leaves some 40 clear on either side.
 */
const bar = 'M79 45 467 433a24 24 0 0 1-34 34L45 79a24 24 0 0 1 34-34Z';

export function FilledEyeIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path fill={colors.inkPrimary} fillRule="evenodd" d={eye} />
    </Svg>
  );
}

export function FilledEyeOffIcon(props: SvgProps) {
  const { colors } = useTheme();
  // Ids in SVG are global to a web page: with one shared id, all icons would lose their mask with the first.
  const besideTheBar = `bar${useId().replace(/\W/g, '')}`;
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Defs>
        <Mask id={besideTheBar}>
          <Rect width={512} height={512} fill="#fff" />
          <Path d="M0 0 512 512" stroke="#000" strokeWidth={128} />
        </Mask>
      </Defs>
      <G mask={`url(#${besideTheBar})`}>
        <Path fill={colors.inkPrimary} fillRule="evenodd" d={eye} />
      </G>
      <Path fill={colors.inkPrimary} d={bar} />
    </Svg>
  );
}
