/*
 * Shows a text button that cancels on press and turns to loading while the request runs; the count
 * goes into its label only, and has no say in what is cancelled.
 */
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { TRADE_OPEN_ORDER_TEST_LABELS } from '../testIds';
import { useMutateCancelAllOrders } from './cancel';

/** Cancels the open orders on all markets, and says how many those are. */
export function CancelAllButton({ count }: { count: number }) {
  const { t } = useTranslation();
  const { cancel, isBusy } = useMutateCancelAllOrders();
  return (
    <Button
      variant="text-button"
      textColor="inkDanger"
      textProps={{ variant: 'label12' }}
      loading={isBusy}
      onPress={() => void cancel()}
      testID={TRADE_OPEN_ORDER_TEST_LABELS.BTN_CANCEL_ALL}
    >
      {t('pro.history.open_orders.cancel_all.value.text_button', { value: count })}
    </Button>
  );
}
