import { KnownCoin } from 'modules/coins/public';
import { Header } from 'modules/shared/header/Header';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { ScreenContainer } from 'packages/components';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_BUY_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_SELL_SCREEN,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { TradingSwitcher } from '../../shared/TradingSwitcher';
import { LimitOrderForm } from './LimitOrderForm';

/** Buys or sells a coin once its price is where the customer wants it. An open order is changed here, too. */
export default function LimitTradeScreen() {
  const { route } = useCommonProps<'LimitTradeScreen'>();
  const { tradeType, currencyGroup = 'BTC', isEditOrder, orderId, targetPrice, amount } = route.params;
  const code = currencyGroup.toUpperCase();
  const side = tradeType === 'sell' ? 'sell' : 'buy';
  useViewEvent(
    side === 'buy'
      ? K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_BUY_SCREEN
      : K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_SELL_SCREEN,
  );
  // After a reload the address has them as text. An order that can't be told from a new one must not become a second.
  const isEdited = String(isEditOrder) === 'true' && Boolean(orderId);
  const edited = isEdited ? { orderId: orderId!, targetPrice: targetPrice ?? '', amount: amount ?? '' } : undefined;

  if (tradeType !== 'buy' && tradeType !== 'sell') {
    return (
      <ScreenContainer safeAreaTop={false}>
        <Header />
        <EmptySearchComponent searchValue={tradeType} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer safeAreaTop={false}>
      <Header>{!edited && <TradingSwitcher currencyGroup={code} tradeType={side} tradingMode="limit" />}</Header>
      <KnownCoin code={code}>
        {(coin) => <LimitOrderForm key={`${side}${code}${orderId}`} side={side} coin={coin} edited={edited} />}
      </KnownCoin>
    </ScreenContainer>
  );
}
