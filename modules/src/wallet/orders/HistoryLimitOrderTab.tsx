/*
 * Shows finished trades under a coin filter and a switch that hides cancelled orders. Both choices
 * are state of this tab and go down as props to the transaction list, which is left to apply them.
 * The coin is picked in a bottom sheet that hands its code back through setCurrency.
 */
import { useQueryWallet } from 'modules/coins/public';
import { Switch } from 'modules/shared/controls/Switch';
import { TradingHistoryTransactionList } from 'modules/trade/coinOrders/public';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Pills, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_WALLET_HISTORY_ORDER_CLICK_FILTER_BY_ASSET,
  K_TRACKING_DOVRA_PAGE_WALLET_HISTORY_ORDER_CLICK_TOGGLE_HIDE_CANCELLED_ORDER,
} from 'packages/tracking/events';
import { useState } from 'react';
import { FilterOrderBottomSheet } from './FilterOrderBottomSheet';

/** Trades that are over, of all coins or of one. */
export function HistoryLimitOrderTab() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const [currency, setCurrency] = useState('');
  const [isHidden, setIsHidden] = useState(false);
  // Falls back to the code when no wallet is found. If that is empty too, the pill shows the label
  // for all coins.
  const coin = useQueryWallet({ currencyGroup: currency })?.name ?? currency;

  // The sheet marks the currency that was set when the pill was pressed; that suffices, since a
  // choice closes the sheet.
  const chooseCoin = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_HISTORY_ORDER_CLICK_FILTER_BY_ASSET);
    void BottomSheetService.show({
      snapPoints: ['80%'],
      renderContent: ({ close }) => <FilterOrderBottomSheet close={close} selected={currency} onSelect={setCurrency} />,
    });
  };
  // Takes no value from the switch: the next state is the opposite of the one this render shows.
  // The event goes out for switching on as well as off.
  const toggle = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_HISTORY_ORDER_CLICK_TOGGLE_HIDE_CANCELLED_ORDER);
    setIsHidden(!isHidden);
  };

  return (
    <>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" p="m">
        <Pills behavior="dropdown" selected={currency !== ''} onPress={chooseCoin}>
          {coin || t('edit_watchlist.section_title.all_asset')}
        </Pills>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Text variant="label12">Hide canceled</Text>
          <Switch value={isHidden} onChange={toggle} accessibilityLabel="Hide canceled" />
        </Box>
      </Box>
      <TradingHistoryTransactionList currencyGroup={currency} hideCancelledOrder={isHidden} testID="transaction-list" />
    </>
  );
}
