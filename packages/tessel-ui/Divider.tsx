import { View } from 'react-native';
import { useTheme } from './theme/ThemeContext';

export function Divider({ height = 4, backgroundColor }: { height?: number; backgroundColor?: string }) {
  const { colors } = useTheme();
  return <View style={{ height, backgroundColor: backgroundColor ?? colors.canvasSecondary }} />;
}
