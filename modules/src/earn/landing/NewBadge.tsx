/*
 * Draws the small translated label, light on a danger colour, that marks new assets and tabs
 * holding them.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

export function NewBadge() {
  const { t } = useTranslation();
  return (
    <Box bg="dangerPrimary" borderRadius="xxs" px="xxxs">
      <Text variant="label10" fontFamily="Inter-SemiBold" color="staticLight">
        {t('badge.new.title')}
      </Text>
    </Box>
  );
}
