/*
 * Draws bands and hairlines between contents; `Divider` takes a raw colour before the theme's,
 * while props given to `Separator` win over its height and colour.
 */
import { View } from 'react-native';
import { Box, type BoxProps } from './Box';
import { useTheme } from './theme/ThemeContext';

export function Divider({ height = 4, backgroundColor }: { height?: number; backgroundColor?: string }) {
  const { colors } = useTheme();
  return <View style={{ height, backgroundColor: backgroundColor ?? colors.canvasSecondary }} />;
}

/** A hairline between rows. */
export const Separator = (props: BoxProps) => <Box height={1} bg="canvasSecondary" {...props} />;
