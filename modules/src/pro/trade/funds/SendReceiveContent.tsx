/*
 * Shows deposits and withdrawals as a list under quick pills and a help notice. The stored
 * 'sendReceive' filter drives everything: its kind and status become the request, its asset
 * narrows the answer, and its days go to the list. Pressing a pill writes back to that same
 * filter, which changes the request on the next render. Pressing a row opens the detail screen and
 * takes the whole entry along, so that screen has something to show before its own query answers.
 */
import { renameIDRT } from 'modules/pro/core/public';
import { fundsIn } from 'modules/pro/shared/public';
import { UserFlow, useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { Trans, useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { combineQueries } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import { K_HISTORY_FILTER_ALL, setHistoryFilter, useHistoryFilter } from '../history/filters';
import { HistoryList } from '../history/HistoryList';
import { QuickFilter } from '../history/QuickFilter';
import { useFundsHistory } from '../history/queries';
import { HISTORY_FILTER_TEST_LABELS, SEND_RECEIVE_HISTORY_TEST_LABELS as ids } from '../history/testIds';
import {
  getAPIChainTypes,
  getSendReceiveDataByStatus,
  K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_RECEIVE_ALL_CHAIN,
  K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_SEND_ALL_CHAIN,
  titleOf,
} from './kinds';
import { MovementRow } from './MovementRow';

/**
 * Each id is stored as the filter's chainType when its pill is pressed, and getAPIChainTypes later
 * looks it up. A new pill therefore needs an entry in that lookup too, or it would silently ask
 * for all types.
 */
const pills = [
  {
    id: K_HISTORY_FILTER_ALL,
    title: 'pro.history.send_receive.all.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_FILTER_ALL,
  },
  {
    id: K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_RECEIVE_ALL_CHAIN,
    title: 'pro.history.deposit.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_RECEIVE,
  },
  {
    id: K_HISTORY_SEND_RECEIVE_TRANSFER_QUICK_FILTER_SEND_ALL_CHAIN,
    title: 'pro.history.withdraw.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_SEND,
  },
];

/** What came into the Pro wallet from outside, and what went out. */
export function SendReceiveContent() {
  const { t } = useTranslation();
  const openHelp = useOpenFaqWebview(UserFlow.PRO);
  const filter = useHistoryFilter('sendReceive');
  const { asset, chainType, status } = filter;
  // The status key is added only when one is chosen, since spreading false adds nothing. With
  // chainType 'SEND' and no chosen status, the request holds just the send types and no status at
  // all.
  const wanted = { type: getAPIChainTypes(chainType), ...(status !== K_HISTORY_FILTER_ALL && { status }) };
  // The asset is not part of the wanted request, so it is matched here on the entries that came
  // back. The comparison uses the asset as the exchange names it; renameIDRT touches only the
  // displayed title.
  const funds = combineQueries([useFundsHistory(filter, wanted)], (history) =>
    fundsIn(history).filter((entry) => asset === K_HISTORY_FILTER_ALL || entry.asset === asset),
  );

  // The key joins both ids because an entry may carry only one of them. A missing id is written
  // out as 'undefined', so a deposit 'd1' gets 'd1 undefined' and stays distinct from a withdrawal
  // with the same id.
  return (
    <HistoryList
      of={funds}
      days={filter}
      keyExtractor={({ deposit_id, withdrawal_id }) => `${deposit_id} ${withdrawal_id}`}
      renderItem={({ item, index }) => {
        // The text is a translation key and is absent for an unknown status, which then shows as a
        // dash. Test ids follow the position in the list, not the entry, so they shift when the
        // filter changes.
        const { color, text } = getSendReceiveDataByStatus(item.status);
        return (
          <MovementRow
            title={t(titleOf(item), { currency: renameIDRT(item.asset) })}
            amount={item.amount}
            createdAt={item.created_at}
            status={{ color, text: text ? t(text) : '-' }}
            ids={{
              row: ids.listSendReceive(index),
              title: ids.listSendReceiveType(index),
              date: ids.listSendReceiveDate(index),
              amount: ids.listSendReceiveAmount(index),
              status: ids.listSendReceiveStatus(index),
            }}
            onPress={() =>
              void navigationService.push('SendReceiveDetailScreen', {
                deposit_id: item.deposit_id,
                withdrawal_id: item.withdrawal_id,
                details: item,
              })
            }
          />
        );
      }}
      header={
        <Box gap="xs" py="xs">
          <Box px="m">
            <QuickFilter
              filterList={pills}
              activeQuickFilter={chainType}
              onPressQuickFilter={(kind) => setHistoryFilter('sendReceive', { chainType: kind })}
              onPressFilter={() => void navigationService.push('SendReceiveFilterScreen')}
              testID={HISTORY_FILTER_TEST_LABELS.BTN_FILTER}
            />
          </Box>
          <Box bg="subduedProduct" px="m" py="xs">
            <Text variant="label12" onPress={openHelp} accessibilityRole="link" testID={ids.LINK_CHECK_SOLUTION}>
              <Trans
                i18nKey="pro.history.send_receive.notice"
                components={[
                  <Text key="plain" />,
                  <Text key="link" color="productPrimary" fontFamily="Inter-SemiBold" />,
                ]}
              />
            </Text>
          </Box>
        </Box>
      }
    />
  );
}
