/*
 * Prepares what the trade form needs and draws the frame around it, for buying and selling alike.
 * The route gives the side and the coin; queries add the rupiah wallet and the coin's settings,
 * and pulling down refetches them as a group. The form appears only when both the coin and the
 * rupiah wallet are there, so it needn't deal with either being absent.
 */
import { KnownCoin, useQueryWallet, useQueryWalletTokenSettings } from 'modules/coins/public';
import { Header } from 'modules/shared/header/Header';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useGroupQuery } from 'packages/network';
import { TradingSwitcher } from '../shared/TradingSwitcher';
import { TradeForm } from './TradeForm';

/** Buys or sells a coin at once: the customer types how much, and the exchange names its price. */
export default function TradeScreen() {
  const { route, t } = useCommonProps<'BuyTradeScreen' | 'SellTradeScreen'>();
  const type = route.name === 'BuyTradeScreen' ? 'buy' : 'sell';
  // Settings, coin, switcher and the form's `key` all use this one spelling, so a route with `btc`
  // and one with `BTC` lead to the same form.
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  const rupiah = useQueryWallet({ currencyGroup: 'IDR' });
  const { data: settings } = useQueryWalletTokenSettings({ token: currencyGroup });
  const { isRefresh, refetchAll } = useGroupQuery();
  const title = t(type === 'buy' ? 'trade.instant_buy.header' : 'trade.instant_sell.header');
  // The switcher waits for settings that allow limit orders, and the header does without it until
  // then. The `key` gives each coin a form of its own: without it, an amount typed for one coin
  // would remain when the route changes to another.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Header title={title}>
          {settings?.[0]?.isLimitOrderEnabled ? (
            <TradingSwitcher currencyGroup={currencyGroup} tradeType={type} tradingMode="instant" />
          ) : undefined}
        </Header>
        <KnownCoin code={currencyGroup}>
          {(coin) =>
            rupiah && (
              <TradeForm key={currencyGroup} type={type} coin={coin} rupiah={rupiah} source={route.params.source} />
            )
          }
        </KnownCoin>
      </StyledScrollView>
    </ScreenContainer>
  );
}
