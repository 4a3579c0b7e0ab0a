import { Box, type BoxProps } from '../Box';
import { useTheme } from '../theme/ThemeContext';
import { TouchableBase, type TouchableBaseProps } from './TouchableBase';

export type TouchableHighlightProps = TouchableBaseProps & {
  /** The raw colour of the tint. */
  color?: string;
  /** An outer box, for flex, margins and placement. */
  containerProps?: BoxProps;
};

/** Tints while pressed: list rows and cards. */
export function TouchableHighlight({ color, highlight, containerProps, ...props }: TouchableHighlightProps) {
  const { colors } = useTheme();
  const touchable = (
    <TouchableBase
      highlightEffectEnabled
      highlight={{ endColor: color ?? colors.highlightCanvas, ...highlight }}
      {...props}
    />
  );
  return containerProps ? <Box {...containerProps}>{touchable}</Box> : touchable;
}
