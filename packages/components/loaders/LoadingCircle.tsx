import { useTheme } from 'packages/tessel-ui';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** The plain spinner. */
export function LoadingCircle({ color, size = 'large', ...props }: ActivityIndicatorProps) {
  const { colors } = useTheme();
  return <ActivityIndicator {...props} color={color ?? colors.productPrimary} size={size} />;
}
