import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';

/** What tax buyers pay. */
export function WidgetValueAddedTax({ value_added_tax: amount }: { value_added_tax?: string }) {
  const { t } = useTranslation();
  return (
    <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
      {t('trading.helper.tax.buy.desc', { amount })}
    </Text>
  );
}
