/*
 * Offers one button for canceling all the open orders it is given, and asks in a sheet before
 * doing so. The button owns the request and its busy state; the sheet only reports the answer
 * through `onConfirm` and `close`.
 */
import { K_TRACKING_CLICK_CANCEL_ORDER_PERPS, type PerpsOrder } from 'modules/pro/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { memo } from 'react';
import { useMutatePerpsCancelAllOrders } from './canceling';

/** Cancels the open orders on all markets, once that is confirmed. Nothing where there are none. */
export const CancelAllPerpsOrders = memo(function CancelAllPerpsOrders({ orders }: { orders: PerpsOrder[] }) {
  const { t } = useTranslation();
  // One symbol per order, so a market with three orders is named three times in this list.
  const { cancelAll, isBusy } = useMutatePerpsCancelAllOrders(orders.map(({ symbol }) => symbol));
  // Comes after the hooks, as the list may become empty while this is mounted.
  if (orders.length === 0) return null;
  // Only opens the sheet; nothing is canceled until its first button is pressed.
  const ask = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <PerpsCancelOpenOrderBottomSheet close={close} onConfirm={() => void cancelAll()} />
      ),
    });
  return (
    <Button
      variant="text-button"
      textColor="inkDanger"
      textProps={{ variant: 'label12' }}
      loading={isBusy}
      onPress={ask}
      testID="btn-cancel-all"
    >
      {t('pro.history.open_orders.cancel_all.value.text_button', { value: orders.length })}
    </Button>
  );
});

function PerpsCancelOpenOrderBottomSheet({ close, onConfirm }: { close: () => void; onConfirm: () => void }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  return (
    <SheetMessage title={t('pro.futures.cancel_orders.popup.title')} text={t('pro.futures.cancel_orders.popup.desc')}>
      <Button
        onPress={() => {
          // The sheet doesn't wait for the request: it closes at once, and the button behind it
          // shows the progress through `isBusy`. Keeping the orders only closes the sheet and logs
          // nothing.
          logEvent(K_TRACKING_CLICK_CANCEL_ORDER_PERPS);
          onConfirm();
          close();
        }}
        testID="btn-confirm-cancel-all"
      >
        {t('pro.futures.cancel_orders.popup.cta')}
      </Button>
      <Button variant="text-button" onPress={close} testID="btn-keep-orders">
        {t('pro.futures.cancel_orders.popup.keep')}
      </Button>
    </SheetMessage>
  );
}
