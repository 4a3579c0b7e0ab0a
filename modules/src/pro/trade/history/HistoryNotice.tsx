import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { MAXIMUM_HISTORY_FILTER_MONTH } from './window';

/** Says in a filter how far back its history reaches. */
export function HistoryNotice() {
  const { t } = useTranslation();
  return (
    <Text variant="label12" color="inkTertiary">
      {t(' pro.history.notice').replace('12', String(MAXIMUM_HISTORY_FILTER_MONTH))}
    </Text>
  );
}
