/*
 * Shows the result of a completed buy or sale, with the traded coin in the middle. One component
 * serves both routes and tells them apart by the route name, which also picks the texts and the
 * trigger for the rating prompt. Further offers follow only after a buy.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { Button } from 'packages/tessel-ui';
import { useInAppRatingPrompt } from '../rating/useInAppRatingPrompt';
import { CrossSells } from './CrossSells';
import { TradedCoin } from './TradedCoin';

/** The trade is done. */
export default function TradeSuccessScreen() {
  const { navigationService, route, t } = useCommonProps<'BuyTradeSuccessScreen' | 'SellTradeSuccessScreen'>();
  const { amount, fromWallet, toWallet } = route.params;
  const isBuy = route.name === 'BuyTradeSuccessScreen';
  // The coin is what a buy leads to and what a sale starts from; the other wallet is the rupiah
  // side.
  const coin = isBuy ? toWallet : fromWallet;
  useInAppRatingPrompt(isBuy ? 'buy-crypto' : 'sell-crypto');
  return (
    <ResultScreen
      mark={<TradedCoin coin={coin} />}
      title={t(isBuy ? 'buy_success.title' : 'sell_success.title', { amount, currency: coin.name })}
    >
      <Button
        buttonColor="staticLight"
        textColor="staticDark"
        onPress={() => void navigationService.replace('WalletScreen')}
      >
        {t(isBuy ? 'buy_success.button.ok' : 'sell_success.button.ok')}
      </Button>
      {isBuy && <CrossSells currencyGroup={coin.currencyGroup} />}
    </ResultScreen>
  );
}
