/*
 * Draws a round `TouchableHighlight` sized by its variant, with enough hit slop to bring the touch
 * area to 44 points and a tint taken from the theme.
 */
import { useTheme } from '../theme/ThemeContext';
import type { ColorToken } from '../theme/theme';
import { TouchableHighlight, type TouchableHighlightProps } from './TouchableHighlight';

export type IconButtonProps = Omit<TouchableHighlightProps, 'color'> & {
  variant?: 'icon-20' | 'icon-24';
  /**
   * A name that the theme lacks is passed on as a raw colour.
   */
  highlightColor?: ColorToken | (string & {});
};

const sizes = { 'icon-20': 36, 'icon-24': 40 };

/** A round target around one icon; the touch area is 44 points wide whatever is drawn. */
export function IconButton({ variant = 'icon-24', highlightColor = 'highlightCanvas', ...props }: IconButtonProps) {
  const { colors } = useTheme();
  const size = sizes[variant];
  // Hit slop counts per side: a size of 36 gets (44 - 36) / 2 = 4, and 40 gets 2. `props` is
  // spread last, so a caller's own value wins.
  return (
    <TouchableHighlight
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      borderRadius="full"
      hitSlop={(44 - size) / 2}
      color={colors[highlightColor as ColorToken] ?? highlightColor}
      {...props}
    />
  );
}
