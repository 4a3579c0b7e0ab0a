import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { StyleSheet } from 'react-native';

/** Covers a web page or a video that did not load, or stands where there is none to load. */
export function PageFailed({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation();
  return (
    <Box style={StyleSheet.absoluteFill} justifyContent="center" p="m" bg="canvasPrimary">
      <Text variant="h3" fontFamily="NeueHaasDisplay-Mediu" textAlign="center" accessibilityRole="header">
        {t(onRetry ? 'section_failed_to_load.title' : '404.page_not_found.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
        {t(onRetry ? 'web_page.failed.desc' : '404.page_not_found.desc')}
      </Text>
      {onRetry && <Button onPress={onRetry}>{t('section_failed_to_load.cta')}</Button>}
    </Box>
  );
}
