/*
 * Shows open orders under two filters, coin and side, each chosen in a bottom sheet behind its own
 * pill. Both sit in one state: a sheet changes its part, the query follows, and the rows get the
 * result together with the same filter. The empty state names the chosen coin, if there is one,
 * and leads to the market.
 */
import { useQueryWallet } from 'modules/coins/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { OpenOrderRows } from 'modules/trade/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, Pills } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN,
  K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN_SEMUA_OPEN_ORDER,
  K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_DELETE,
  K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_FILTER_ORDER_TYPE,
  K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_FILTER_SEMUA_ASSET,
} from 'packages/tracking/events';
import { useState } from 'react';
import { FilterBuyAndSellBottomSheet, sideLabels } from './FilterBuyAndSellBottomSheet';
import { FilterOrderBottomSheet } from './FilterOrderBottomSheet';
import { type Filter, useQueryWalletOpenOrder } from './useQueryWalletOpenOrder';

/**
 * The shared order rows take their tracking events from outside, so this tab and
 * OpenOrderDetailScreen each hand in a set with the same three keys.
 */
const events = {
  cancel: K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_DELETE,
  openCancelAll: K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN_SEMUA_OPEN_ORDER,
  confirmCancelAll: K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_BATALKAN,
};

/** All open orders, or those in one coin or on one side. */
export function OpenLimitOrderTab() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // An empty string sets no limit, so the tab starts with the orders of all coins and both sides.
  const [{ currency, type }, setFilter] = useState<Filter>({ currency: '', type: '' });
  // Orders whose base_currency is not in the wallet catalogue are already dropped here, so the
  // list can be empty although the order query returned some.
  const orders = useQueryWalletOpenOrder({ currency, type });
  // Serves the pill only. The title of the empty state uses the code, so a choice of BTC can read
  // "Bitcoin" above and "BTC" below.
  const coin = useQueryWallet({ currencyGroup: currency })?.name ?? currency;

  // Merges into the latest filter, not the one from the render that opened the sheet, so one
  // choice keeps the other: { currency: 'BTC' } on { currency: '', type: 'buy' } gives the buy
  // orders in BTC.
  const choose = (part: Partial<Filter>) => setFilter((filter) => ({ ...filter, ...part }));
  const chooseCoin = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_FILTER_SEMUA_ASSET);
    BottomSheetService.show({
      snapPoints: ['80%'],
      // The currency given to onSelect shadows the tab's own: the outer one marks the current row,
      // the inner one is the new choice. The type in the sheet for sides works the same way.
      renderContent: ({ close }) => (
        <FilterOrderBottomSheet close={close} selected={currency} onSelect={(currency) => choose({ currency })} />
      ),
    });
  };
  const chooseSide = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_OPEN_ORDER_CLICK_FILTER_ORDER_TYPE);
    BottomSheetService.show({
      renderContent: ({ close }) => (
        <FilterBuyAndSellBottomSheet close={close} selected={type} onSelect={(type) => choose({ type })} />
      ),
    });
  };

  return (
    <OpenOrderRows
      orders={orders}
      filter={{ currency, type }}
      events={events}
      head={
        <Box flexDirection="row" flexWrap="wrap" gap="xs" p="m">
          <Pills behavior="dropdown" selected={currency !== ''} onPress={chooseCoin}>
            {coin || t('edit_watchlist.section_title.all_asset')}
          </Pills>
          <Pills behavior="dropdown" selected={type !== ''} onPress={chooseSide}>
            {t(sideLabels[type])}
          </Pills>
        </Box>
      }
      empty={
        <EmptyState
          title={
            currency
              ? t('open_orders.no_orders.title', { token_name: currency })
              : t('open_orders.no_orders.all_token.title')
          }
          text={t('wallet.all_orders.open.empty.desc')}
          button={t('wallet.open_orders.empty.button_text')}
          onPress={() => void navigationService.navigate('MarketScreen')}
        />
      }
    />
  );
}
