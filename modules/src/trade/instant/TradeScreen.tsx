import { useQueryWallets, useQueryWalletTokenSettings } from 'modules/coins/public';
import { Header } from 'modules/shared/header/Header';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useGroupQuery } from 'packages/network';
import { TradingSwitcher } from '../shared/TradingSwitcher';
import { TradeForm } from './TradeForm';

/** Buys or sells a coin at once: the customer types how much, and the exchange names its price. */
export default function TradeScreen() {
  const { route, t } = useCommonProps<'BuyTradeScreen' | 'SellTradeScreen'>();
  const type = route.name === 'BuyTradeScreen' ? 'buy' : 'sell';
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  const catalogue = useQueryWallets();
  const { data: settings } = useQueryWalletTokenSettings({ token: currencyGroup });
  const { isRefresh, refetchAll } = useGroupQuery();
  const title = t(type === 'buy' ? 'trade.instant_buy.header' : 'trade.instant_sell.header');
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
        <Section
          of={catalogue}
          loading={<LoadingCircle style={{ flex: 1 }} />}
          failed={(retry) => <BasicErrorView retry={retry} />}
        >
          {(wallets) => {
            const find = (code: string) => wallets.find((wallet) => wallet.currencyGroup === code);
            const [coin, rupiah] = [find(currencyGroup), find('IDR')];
            return coin && rupiah && coin !== rupiah ? (
              <TradeForm key={currencyGroup} type={type} coin={coin} rupiah={rupiah} source={route.params.source} />
            ) : (
              <EmptySearchComponent searchValue={currencyGroup} />
            );
          }}
        </Section>
      </StyledScrollView>
    </ScreenContainer>
  );
}
