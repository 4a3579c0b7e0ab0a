import type { TradingType, TransactionRecord } from 'modules/records/public';
import { navigationService } from 'packages/navigation';
import { Box, TouchableHighlight } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_CLICK_TRANSACTION_DETAIL } from 'packages/tracking/events';
import type { ReactNode } from 'react';

type Props = {
  transaction: TransactionRecord;
  tradingType?: TradingType;
  icon: ReactNode;
  title: ReactNode;
  amount: ReactNode;
  status: ReactNode;
  /** What the amount was worth, or why it did not move. */
  detail?: ReactNode;
};

/** What all rows of the history have in common: what, how much, when, and the way to the details. */
export function HistoryRow({ transaction, tradingType, icon, title, amount, status, detail }: Props) {
  const { logEvent } = useTracking();
  const open = () => {
    const { transaction_id, transaction_type, status, transaction_amount } = transaction;
    // Whose account it was and what they wrote is nobody else's business.
    logEvent(K_TRACKING_CLICK_TRANSACTION_DETAIL, {
      transaction_id,
      transaction_type,
      status,
      currency: transaction_amount.currency,
    });
    void navigationService.navigate('TransactionDetailScreen', {
      transactionId: transaction_id,
      transaction,
      tradingType,
    });
  };
  return (
    <TouchableHighlight borderRadius="none" onPress={open}>
      <Box flexDirection="row" gap="s" minHeight={64} px="m" py="s">
        <Box width={24} height={24} alignItems="center" justifyContent="center" aria-hidden>
          {icon}
        </Box>
        <Box flex={1} gap="xxxs">
          <Line left={title} right={amount} />
          <Line left={status} right={detail} />
        </Box>
      </Box>
    </TouchableHighlight>
  );
}

const Line = ({ left, right }: { left: ReactNode; right: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
    <Box flexShrink={1}>{left}</Box>
    <Box flexShrink={1} alignItems="flex-end">
      {right}
    </Box>
  </Box>
);
