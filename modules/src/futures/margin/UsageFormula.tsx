/*
 * Draws the formula as a fraction, one term above a thin line and one below, followed by the
 * percent term. It holds words alone and no figures, so it can be shown before any data is there.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

/** How the share of margin in use is worked out. */
export function UsageFormula() {
  const { t } = useTranslation();
  // Puts the translation key together, so "percent" reads the entry ending in
  // `calculation.percent.label`. A search for the whole key doesn't find its use here.
  const term = (key: string) => (
    <Text variant="label10" color="inkSecondary" textAlign="center">
      {t(`pro.futures.margin_usage.calculation.${key}.label`)}
    </Text>
  );
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="xs"
      bg="canvasSecondary"
      borderRadius="xs"
      p="xs"
      testID="lbl-margin-formula"
    >
      <Text variant="label10" color="inkSecondary">{`${t('pro.futures.margin_usage.calculation.label')} =`}</Text>
      <Box flexShrink={1}>
        {term('total_mm')}
        <Box height={1} my={2} bg="inkTertiary" />
        {term('avail_total')}
      </Box>
      {term('percent')}
    </Box>
  );
}
