/*
 * Shows one translated disclaimer in small, muted print, with no state or input of its own.
 */
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';

/** Below markets that are sought after. */
export function TrendingFooter() {
  const { t } = useTranslation();
  return (
    <Text variant="label12" color="inkSecondary" mt="m" mx="m">
      {t('trading.metric.disclaimer')}
    </Text>
  );
}
