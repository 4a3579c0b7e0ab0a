import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { type BoxStyleProps, splitStyleProps } from './styleProps';
import { useTheme } from './theme/ThemeContext';

export type BoxProps = BoxStyleProps & ViewProps & { ref?: Ref<View> };

/** A view whose spacing, colours and corners are tokens of the theme. */
export function Box({ style, ...props }: BoxProps) {
  const { theme } = useTheme();
  const { style: own, rest } = splitStyleProps(props, theme);
  return <View {...rest} style={style ? [own, style] : own} />;
}
