/*
 * Lays out the past trades of one coin as a list, with a summary card and a switch for canceled
 * orders as its header. The switch and the list read the same `isHidden`, so flipping it changes
 * what the list is told to leave out on the next render.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { Switch } from 'modules/shared/controls/Switch';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { TradingHistoryTransactionList } from './TradingHistoryTransactionList';
import { TradingSummaryCard } from './TradingSummaryCard';
import { useHideCanceledLimitOrder } from './useHideCanceledLimitOrder';

/** What the customer has traded of a coin, with what it came to in all. */
export function TransactionHistoryTab({ wallet }: { wallet: SupportedCurrency }) {
  const { t } = useTranslation();
  // The stored choice is read when the tab mounts. `toggle` takes no argument: it flips the
  // current value, stores it and redraws, whatever the switch passes along.
  const [isHidden, toggle] = useHideCanceledLimitOrder();
  return (
    <TradingHistoryTransactionList
      currencyGroup={wallet.currencyGroup}
      hideCancelledOrder={isHidden}
      isShowTransactionShare
      testID="transaction-list"
      HeaderComponent={
        <>
          <TradingSummaryCard wallet={wallet} />
          <Box flexDirection="row" alignItems="center" gap="s" px="m" py="s" borderTopWidth={1} borderColor="outline">
            <Switch value={isHidden} onChange={toggle} accessibilityLabel={t('trade.orders.hide_canceled.toggle')} />
            <Text variant="label12">{t('trade.orders.hide_canceled.toggle')}</Text>
          </Box>
        </>
      }
    />
  );
}
