import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { K_UNICODE_BULLET } from './balanceHiding';

/** Bullets in the place of an amount, within a text of any look. */
export function HiddenAmount({ length = 6 }: { length?: number }) {
  const { t } = useTranslation();
  return (
    <Text role="img" accessibilityLabel={t('amount.hidden.label')}>
      {K_UNICODE_BULLET.repeat(length)}
    </Text>
  );
}
