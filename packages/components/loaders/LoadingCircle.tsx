/*
 * Gives the platform's spinner a translated label, the theme's colour and a large size, each of
 * which a caller can replace.
 */
import { useTranslation } from 'packages/i18n';
import { useTheme } from 'packages/tessel-ui';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** The plain spinner. */
export function LoadingCircle({ color, size = 'large', ...props }: ActivityIndicatorProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <ActivityIndicator
      aria-label={t('loading.general')}
      {...props}
      color={color ?? colors.productPrimary}
      size={size}
    />
  );
}
