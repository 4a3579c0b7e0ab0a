import { EmptyList, getFooterWording, type HistoryWindow } from 'modules/pro/trade/history/public';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';

type Props = {
  of: HistoryWindow;
  /** A filter may be from an earlier visit, and forgotten: this takes it away. */
  widen?: () => void;
};

/** In place of a history in which nothing has happened on those days. */
export function NoRecords({ of: { startDate, endDate, timeRange }, widen }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <EmptyList
        title={widen ? 'pro.futures.filtered_no_records.title' : 'pro.futures.empty_no_records.title'}
        days={getFooterWording(startDate, endDate, timeRange)}
      />
      {widen && (
        <Button variant="text-button" onPress={widen}>
          {t('pro.futures.filtered_no_records.cta')}
        </Button>
      )}
    </>
  );
}
