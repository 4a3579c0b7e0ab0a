/*
 * Lists the money moved between the customer's own wallets, under pills that choose a direction.
 * The stored 'transfers' filter supplies the type for the request, the days for the list and the
 * asset that narrows the answer. A pill writes its type back into that filter, and a row opens the
 * detail screen with both the id and the entry itself.
 */
import { type TransferType, transfersIn, transferTypes } from 'modules/pro/shared/public';
import { navigationService } from 'packages/navigation';
import { combineQueries } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { K_HISTORY_FILTER_ALL, setHistoryFilter, useHistoryFilter } from '../history/filters';
import { HistoryList } from '../history/HistoryList';
import { QuickFilter } from '../history/QuickFilter';
import { useFundsHistory } from '../history/queries';
import { HISTORY_FILTER_TEST_LABELS, TRANSFER_HISTORY_TEST_LABELS as ids } from '../history/testIds';
import { MovementRow } from './MovementRow';
import { getTransferDataByStatus } from './transferStatus';

const { BTN_TRANSFER_FROM, BTN_TRANSFER_TO, BTN_FILTER_ALL } = HISTORY_FILTER_TEST_LABELS;
/**
 * Builds a pill whose id is the exchange's own transfer type, so the stored choice can be compared
 * with transferTypes directly and needs no lookup table.
 */
const way = (id: TransferType, name: string, testID: string) => ({
  id,
  title: `pro.futures.history.send_receive.transfer_${name}.pill`,
  testID,
});
/**
 * The plain types are labelled as leaving or entering spot, and the PERPS ones as leaving or
 * entering futures. The test ids tell only the direction, not which wallet.
 */
const pills = [
  { id: K_HISTORY_FILTER_ALL, title: 'pro.history.send_receive.all.pill', testID: BTN_FILTER_ALL },
  way('INTERNAL_WITHDRAWAL', 'from_spot', BTN_TRANSFER_FROM),
  way('INTERNAL_DEPOSIT', 'to_spot', BTN_TRANSFER_TO),
  way('INTERNAL_WITHDRAWAL_PERPS', 'from_futures', BTN_TRANSFER_FROM),
  way('INTERNAL_DEPOSIT_PERPS', 'to_futures', BTN_TRANSFER_TO),
];

/** What the customer has moved between their own wallets. */
export function TransferContent() {
  const filter = useHistoryFilter('transfers');
  const { asset, type } = filter;
  // Choosing all keeps the full list of types; a single choice such as 'INTERNAL_DEPOSIT' leaves a
  // list with just that one. A type that is not in transferTypes would leave the list empty.
  const wanted = { type: transferTypes.filter((each) => type === K_HISTORY_FILTER_ALL || each === type) };
  const transfers = combineQueries([useFundsHistory(filter, wanted)], (history) =>
    transfersIn(history).filter((entry) => asset === K_HISTORY_FILTER_ALL || entry.asset === asset),
  );
  // The title names the two wallets and not the currency, so the asset is passed to the row
  // separately and printed before the amount.
  return (
    <HistoryList
      of={transfers}
      days={filter}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => {
        // The status text is already in words here, unlike the key that send and receive entries
        // give, so it must not be translated again.
        const { color, statusText } = getTransferDataByStatus(item.status);
        return (
          <MovementRow
            title={`${item.sender} -> ${item.receiver}`}
            amount={item.amount}
            asset={item.asset}
            createdAt={item.created_at}
            status={{ color, text: statusText }}
            ids={{
              row: ids.listTransfer(index),
              title: ids.listTransferType(index),
              date: ids.listTransferDate(index),
              amount: ids.listTransferAmount(index),
            }}
            onPress={() => void navigationService.push('TransferDetailScreen', { id: item.id, details: item })}
          />
        );
      }}
      header={
        <Box px="m" py="xs">
          <QuickFilter
            filterList={pills}
            activeQuickFilter={type}
            onPressQuickFilter={(kind) => setHistoryFilter('transfers', { type: kind })}
            onPressFilter={() => void navigationService.push('TransferFilterScreen')}
            testID={HISTORY_FILTER_TEST_LABELS.BTN_FILTER}
          />
        </Box>
      }
    />
  );
}
