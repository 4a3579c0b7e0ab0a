/*
 * Tells the customer that a buy or sale is still being processed, and leads home or to the details
 * of the transaction. Both buttons replace this screen, so going back doesn't return to it. The
 * details can be opened only if the trade came with a transaction id; without one that button is
 * left out.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { Button } from 'packages/tessel-ui';
import { TradedCoin } from './TradedCoin';

/** The exchange is still at work on the trade. */
export default function TradingPendingScreen() {
  const { navigationService, route, t } = useCommonProps<'TradingPendingScreen'>();
  const { amount, fromWallet, toWallet, transactionId, transactionType } = route.params;
  // One route serves both directions, so the side comes from the params and not from the route
  // name.
  const isBuy = transactionType === 'BUY';
  const coin = isBuy ? toWallet : fromWallet;
  return (
    <ResultScreen
      mark={<TradedCoin coin={coin} />}
      title={t(isBuy ? 'buy_pending.title' : 'sell_pending.title', { amount, token_name: coin.name })}
      text={t('trading_pending.label')}
    >
      <Button
        buttonColor="staticLight"
        textColor="staticDark"
        onPress={() => void navigationService.replace('HomeScreen')}
        testID="btn-back-home"
      >
        {t('trading_pending.cta.homepage')}
      </Button>
      {transactionId && (
        <Button
          variant="tertiary"
          textColor="staticLight"
          highlightColor="highlightProduct"
          mt="xs"
          onPress={() => void navigationService.replace('TransactionDetailScreen', { transactionId })}
          testID="btn-see-tx-detail"
        >
          {t('trading_pending.cta.detailtransaction')}
        </Button>
      )}
    </ResultScreen>
  );
}
