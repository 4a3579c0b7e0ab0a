/*
 * Offers to cancel the open orders that match a filter, after a question in a bottom sheet. A
 * press on the button logs the open event and shows the sheet; only its danger button runs
 * `confirm`, which logs the second event and starts the cancelling. The other button just closes
 * the sheet.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Trash } from 'packages/icons';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { OrderFilter } from '../limitOrder/api';
import { useMutateCancelAllOpenOrder } from '../limitOrder/cancel';

type Props = {
  /** Cancels whatever matches, also what the list above has not loaded yet. */
  filter: OrderFilter;
  /** Logged when the question opens, and when it is answered with yes. */
  events: { open: string; confirm: string };
};

/** Below a list of several open orders. */
export function CancelAllOrders({ filter, events }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // The sheet is closed as soon as yes is pressed, so `isBusy` is shown on the button below the
  // list instead.
  const { cancel, isBusy } = useMutateCancelAllOpenOrder(filter);
  const confirm = () => {
    logEvent(events.confirm);
    // Not awaited: the sheet doesn't stay open for the outcome.
    void cancel(filter);
  };
  const ask = () => {
    logEvent(events.open);
    BottomSheetService.show({
      renderContent: ({ close }) => <DeleteAllOpenOrderBottomSheet close={close} onPress={confirm} />,
    });
  };
  return (
    <Button variant="text-button" textColor="inkSecondary" Icon={Trash} loading={isBusy} onPress={ask} m="m">
      {t('trading.open_order.cancel_all.cta')}
    </Button>
  );
}

function DeleteAllOpenOrderBottomSheet({ close, onPress }: { close: () => void; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('trading.open_order.erase_all.bottom_sheet.title')}
      text={t('trading.open_order.erase_all.bottom_sheet.desc')}
    >
      <Button
        variant="danger"
        onPress={() => {
          // Starts the cancelling first and closes right after, without waiting for it.
          onPress();
          close();
        }}
      >
        {t('trading.open_order.erase_all.bottom_sheet.cta1')}
      </Button>
      <Button variant="tertiary" onPress={close}>
        {t('trading.open_order.erase_all.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}
