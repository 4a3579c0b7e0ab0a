/*
 * Tells the customer that the withdrawal is on its way and offers a button to follow it. The route
 * brings the id and, for Pro, the flow, which decides where that button leads.
 */
import { RatingTracker } from 'modules/shared/controls/RatingTracker';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { OnProgress } from './OnProgress';

/** The exchange has taken a withdrawal, and the bank has it next. */
export default function WithdrawSuccessScreen() {
  const { navigationService, route, t } = useCommonProps<'WithdrawSuccessScreen'>();
  const { transactionId = '', flow } = route.params ?? {};
  // The empty list makes this run on mount only, so a later render doesn't count the same
  // withdrawal again.
  useEffect(() => RatingTracker.handlePositiveEvent(), []);
  const follow = () => {
    // Pro withdrawals are followed in the history, on the send and receive tab. Retail ones open
    // their own detail page by id, listed after the rupiah wallet.
    if (flow === 'pro') {
      return void navigationService.leadTo({ name: 'HistoryScreen', params: { tab: 'send-receive' } });
    }
    void navigationService.resetBulkWithHomeScreen([
      { name: 'WalletDetailScreen', params: { currencyGroup: 'IDR' } },
      { name: 'TransactionDetailScreen', params: { transactionId } },
    ]);
  };
  return (
    <ResultScreen mark={<OnProgress />} title={t('withdraw.success.title')} text={t('withdraw.success.description')}>
      <Box gap="s">
        <Text variant="label12" color="staticLight" textAlign="center">
          {t('withdraw.success.helper')}
        </Text>
        <Button buttonColor="staticLight" textColor="staticDark" onPress={follow} testID="btn-status">
          {t('withdraw.success.button.transaction_status')}
        </Button>
      </Box>
    </ResultScreen>
  );
}
