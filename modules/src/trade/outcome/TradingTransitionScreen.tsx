/*
 * Reads the transaction once a trade has been taken and replaces itself with the screen that fits
 * its status. Until a status is known it shows a loading circle, or an error with a retry if the
 * reading fails.
 */
import { useQueryTransactionDetail } from 'modules/records/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { useBackLeadsHome } from 'packages/navigation/browserBack';
import { Box } from 'packages/tessel-ui';
import { useEffect } from 'react';

/** The exchange has taken a trade: finds out whether it is carried out already. */
export default function TradingTransitionScreen() {
  const { navigationService, route } = useCommonProps<'TradingTransitionScreen'>();
  const { params } = route;
  const { amount, fromWallet, toWallet, transactionId, transactionType } = params;
  const detail = useQueryTransactionDetail({ transactionId });
  // Without an id there is nothing to look up, so the trade counts as pending and the effect moves
  // on at once.
  const status = transactionId ? detail.data?.status : 'pending';
  useBackLeadsHome();

  useEffect(() => {
    if (!status) return;
    // Any status but success leads here, with all params, since the pending screen needs the id
    // and the side as well.
    if (status !== 'success') return void navigationService.replace('TradingPendingScreen', params);
    const screen = transactionType === 'BUY' ? 'BuyTradeSuccessScreen' : 'SellTradeSuccessScreen';
    void navigationService.replace(screen, { amount, fromWallet, toWallet });
  }, [status, transactionType, amount, fromWallet, toWallet, params, navigationService]);

  return (
    <Section
      of={detail}
      loading={
        <Box flex={1} alignItems="center" justifyContent="center">
          <LoadingCircle />
        </Box>
      }
      failed={(retry) => <BasicErrorView retry={retry} />}
    />
  );
}
