/*
 * Shows how much of one currency is tied up in open orders, and which orders those are. The
 * currency comes from the route and splits everything in two: rupiah stands for the buy orders of
 * all coins, a coin for its own sell orders, and the amount and the empty state follow the same
 * split. The amount comes from a summary query and the rows from the order query, so either can be
 * there without the other.
 */
import { useNavigation } from '@react-navigation/native';
import { formatRupiah, LeadingFigure, StaticIDRValueText, useQueryWallet } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { OpenOrderRows, useQueryLimitOrderHistorySummary } from 'modules/trade/public';
import { ScreenContainer } from 'packages/components';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_CLICK_BATALKAN_ORDER,
  K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_CLICK_BATALKAN_SEMUA_ORDER,
  K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_OPEN_ORDER_CLICK_LIHAT_SEMUA_OPEN_ORDER,
  K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN_SEMUA_OPEN_ORDER,
} from 'packages/tracking/events';
import { formatNumber } from 'packages/utils';
import { useQueryWalletOpenOrder } from './useQueryWalletOpenOrder';

const events = {
  cancel: K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN_SEMUA_OPEN_ORDER,
  openCancelAll: K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_CLICK_BATALKAN_ORDER,
  confirmCancelAll: K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_CLICK_BATALKAN_SEMUA_ORDER,
};

/** The open orders that hold back one currency: buyers' orders hold rupiah, sellers' orders the coin itself. */
export default function OpenOrderDetailScreen() {
  const { t, route } = useCommonProps<'OpenOrderDetailScreen'>();
  const { logEvent } = useTracking();
  const { currencyGroup } = route.params;
  // The title shows the bare code as long as no wallet is found for it.
  const name = useQueryWallet({ currencyGroup })?.name ?? currencyGroup;
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('wallet.open_orders.label', { token_name: name }),
  });
  // Rupiah pays for buy orders whatever the coin, so its filter leaves the currency empty; 'IDR'
  // there would ask for orders in a coin of that code. 'BTC' gives { currency: 'BTC', type: 'sell'
  // }.
  const filter = currencyGroup === 'IDR' ? ({ currency: '', type: 'buy' } as const) : sellsOf(currencyGroup);
  const orders = useQueryWalletOpenOrder(filter);
  // Passes no type, so WalletOrderScreen is not asked to start on its history tab.
  const seeAll = () => {
    void navigationService.navigate('WalletOrderScreen');
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_ASSET_DETAIL_OPEN_ORDER_CLICK_LIHAT_SEMUA_OPEN_ORDER);
  };
  return (
    <ScreenContainer safeAreaTop={false}>
      <OpenOrderRows
        orders={orders}
        filter={filter}
        events={events}
        head={<HeldBack currencyGroup={currencyGroup} />}
        empty={<NoOrders currencyGroup={currencyGroup} />}
      />
      <Button variant="secondary" m="m" onPress={seeAll}>
        {t('wallet.open_orders.empty.cta')}
      </Button>
    </ScreenContainer>
  );
}

/**
 * Can stand below the screen that uses it, because it is read only when the screen renders, after
 * the module has run. The const assertion keeps type the literal 'sell', which Filter requires; a
 * plain string would not compile.
 */
const sellsOf = (currency: string) => ({ currency, type: 'sell' }) as const;

function HeldBack({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  const summary = useQueryLimitOrderHistorySummary(currencyGroup);
  // The empty object keeps the destructuring from throwing before there is an answer; both amounts
  // are undefined then.
  const { total_open_order_buy: rupiah, total_open_order_sell_token: coins } = summary.data ?? {};
  // A missing amount stays undefined instead of being formatted, so no made-up figure appears. A
  // coin's amount has its code in front, as in "BTC 0.5".
  const total =
    currencyGroup === 'IDR'
      ? rupiah && formatRupiah(rupiah)
      : coins && `${currencyGroup} ${formatNumber(coins, K_MAX_DP_WALLET)}`;
  // The isError below turns true as soon as the summary has data, so it doesn't by itself mean a
  // failed query. An answer without the amount gives an undefined total with isError true; before
  // any answer, isError rests on hasNoAnswer alone.
  return (
    <Box px="m" pt="m" pb="l" borderBottomWidth={1} borderColor="outline">
      <Text variant="label12" color="inkTertiary">
        {t('wallet.open_orders.balance.title')}
      </Text>
      {/* What an answer leaves out will not come either. */}
      <LeadingFigure isError={hasNoAnswer(summary) || summary.data !== undefined}>{total}</LeadingFigure>
      <StaticIDRValueText enableObfuscation amount={coins} currency={currencyGroup} color="inkTertiary" />
    </Box>
  );
}

/**
 * Rupiah gets tied up by buying any coin, so its button opens the whole market. A coin gets tied
 * up by selling it, so its button opens the page of that coin.
 */
function NoOrders({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  return currencyGroup === 'IDR' ? (
    <EmptyState
      title={t('wallet.open_orders.empty.title')}
      text={t('wallet.open_orders.empty.desc')}
      button={t('wallet.open_orders.empty.button_text')}
      onPress={() => void navigationService.navigate('MarketScreen')}
    />
  ) : (
    <EmptyState
      title={t('wallet.sell_open_orders.empty.title')}
      text={t('wallet.open_orders.empty.desc')}
      button={t('wallet.sell_open_orders.empty.button_text', { currency: currencyGroup })}
      onPress={() => void navigationService.navigate('MarketDetailScreen', { currencyGroup })}
    />
  );
}
