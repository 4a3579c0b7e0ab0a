/*
 * Renders the translated service consent text, small and centred, for the result screens.
 */
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';

export function ServiceNote() {
  const { t } = useTranslation();
  return (
    <Text variant="label12" color="inkTertiary" textAlign="center">
      {t('kyc.label.service_consent')}
    </Text>
  );
}
