/*
 * Draws a tiny home page in the colours of a given theme, independent of the theme in use. Only
 * the outline follows the current one, so the preview stands out from its surroundings.
 */
import { darkTheme, lightTheme, useTheme } from 'packages/tessel-ui';
import { useId } from 'react';
import Svg, { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

/** A home page small enough for a row, drawn with a theme's own colours. */
function Home({ theme: { colors } }: { theme: typeof lightTheme }) {
  return (
    <G>
      <Rect width={44} height={64} fill={colors.canvasPrimary} />
      <Rect x={5} y={7} width={34} height={19} rx={3.5} fill={colors.staticDarkSubduedProduct} />
      <Rect x={9} y={12} width={18} height={3.5} rx={1.75} fill={colors.staticLight} />
      <Rect x={9} y={19} width={9} height={2} rx={1} fill={colors.staticLight} opacity={0.6} />
      {[33, 42, 51].map((y) => (
        <G key={y}>
          <Circle cx={8} cy={y + 1.5} r={3} fill={colors.productPrimary} />
          <Rect x={14} y={y} width={11} height={3} rx={1.5} fill={colors.inkPrimary} />
          <Rect x={31} y={y} width={8} height={3} rx={1.5} fill={colors.inkTertiary} />
        </G>
      ))}
    </G>
  );
}

/** What the app looks like in a mode; "auto" shows both sides of it. */
export function ThemePreview({ mode }: { mode: 'auto' | 'light' | 'dark' }) {
  const { colors } = useTheme();
  // Clip paths are found by id, so several previews on one page need different ones. Characters
  // that could break the `url(#...)` reference are removed.
  const id = useId().replace(/\W/g, '');
  // For "auto" the dark page lies over the light one, clipped to the triangle (44,0), (44,64),
  // (0,64), the lower right half. The outline is inset by half its width of 1, so it ends exactly
  // at the edge, and its radius of 6.5 meets the clip's 7.
  return (
    <Svg width={44} height={64} viewBox="0 0 44 64" aria-hidden>
      <Defs>
        <ClipPath id={`page${id}`}>
          <Rect width={44} height={64} rx={7} />
        </ClipPath>
        <ClipPath id={`half${id}`}>
          <Path d="M44 0v64H0z" />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#page${id})`}>
        <Home theme={mode === 'dark' ? darkTheme : lightTheme} />
        {mode === 'auto' ? (
          <G clipPath={`url(#half${id})`}>
            <Home theme={darkTheme} />
          </G>
        ) : null}
      </G>
      <Rect x={0.5} y={0.5} width={43} height={63} rx={6.5} fill="none" stroke={colors.canvasOutline} />
    </Svg>
  );
}
