/*
 * Draws a striped barrier on two legs in the colours of the theme.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path, Rect } from 'react-native-svg';

/**
 * Shared by the legs and the outline. `as const` keeps 'round' a literal type, not any string.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Here the way ends. */
export function RoadblockPicture() {
  const { colors } = useTheme();
  // Later shapes cover earlier ones: the outline comes last, or the stripes would hide the inner
  // half of its line.
  return (
    <Svg width={170} height={120} viewBox="0 0 170 120" fill="none" aria-hidden>
      <Path d="M40 62v46M130 62v46M28 108h24M118 108h24" stroke={colors.inkPrimary} {...pen} />
      <Rect x={16} y={28} width={138} height={34} rx={6} fill={colors.canvasPrimary} />
      <Path
        d="M40 28h24L44 62H20zM88 28h24L92 62H68zM136 28h12a6 6 0 0 1 6 6v12l-14 16h-24z"
        fill={colors.productPrimary}
      />
      <Rect x={16} y={28} width={138} height={34} rx={6} stroke={colors.inkPrimary} {...pen} />
    </Svg>
  );
}
