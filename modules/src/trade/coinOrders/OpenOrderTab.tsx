/*
 * Shows a coin's waiting orders under a head with the totals of both sides and, once there are
 * orders, a note that can be closed. The tab runs the list query and hands its state, the filter
 * and the tracking events to OpenOrderRows, which draws the rows. The totals come from a separate
 * summary query, so they load and fail apart from the list. Pressing a total or the note logs an
 * event and opens an explaining sheet.
 */
import { formatRupiah, type SupportedCurrency } from 'modules/coins/public';
import { useHideAmount } from 'modules/shared/amount/balanceHiding';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { Close, HelpOutline } from 'packages/icons';
import { BottomSheetService, Box, IconButton, MarkedText, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_BATALKAN_SEMUA,
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_BATALKAN_SEMUA_ORDER,
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_DELETE,
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_ICON_TOTAL_OPEN_ORDER_BELI,
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_ICON_TOTAL_OPEN_ORDER_JUAL,
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_PELAJARI_SELENGKAPNYA,
  K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_OPEN_ORDER_TAB,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { useState } from 'react';
import { useQueryLimitOrderHistorySummary, useQueryOpenOrderList } from '../limitOrder/queries';
import { OpenOrderRows } from '../openOrders/OpenOrderRows';
import { BottomSheetBuySell, BottomSheetFAQ } from './sheets';

/**
 * The rows are shared code that takes its tracking events from outside; these are the ones for the
 * market detail page.
 */
const events = {
  cancel: K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_DELETE,
  openCancelAll: K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_BATALKAN_SEMUA,
  confirmCancelAll: K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_BATALKAN_SEMUA_ORDER,
};

/** The orders of a coin that still wait for their price. */
export function OpenOrderTab({ wallet }: { wallet: SupportedCurrency }) {
  const { t } = useTranslation();
  const { currencyGroup } = wallet;
  // The same filter goes to the query and to the rows, so that both speak of the same set of
  // orders.
  const filter = { currency: currencyGroup };
  const orders = useQueryOpenOrderList(filter);
  useViewEvent(K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_OPEN_ORDER_TAB, { currency_group: currencyGroup });
  return (
    <OpenOrderRows
      orders={orders}
      filter={filter}
      events={events}
      head={
        <>
          <Totals wallet={wallet} />
          {orders.data?.length ? <Disclaimer /> : null}
        </>
      }
      empty={<EmptyState title={t('trading.limit_order.empty.title')} text={t('trading.limit_order.empty.desc')} />}
    />
  );
}

/**
 * The value of side is also built into translation keys and into the summary field, as in
 * total_open_order_buy, so it must match their spelling. The alignment puts buy at the left edge
 * and sell at the right.
 */
const sides = [
  {
    side: 'buy',
    event: K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_ICON_TOTAL_OPEN_ORDER_BELI,
    alignItems: 'flex-start',
  },
  {
    side: 'sell',
    event: K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_ICON_TOTAL_OPEN_ORDER_JUAL,
    alignItems: 'flex-end',
  },
] as const;

/**
 * Both totals are drawn from one summary. Figure gets the whole query state with its data narrowed
 * to one side's total, so loading and failure still reach it while the formatter sees a single
 * value. Without a summary that value is undefined.
 */
function Totals({ wallet }: { wallet: SupportedCurrency }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // Wrapped around the formatted rupiah, so the totals follow the customer's choice to hide
  // amounts.
  const hide = useHideAmount();
  const summary = useQueryLimitOrderHistorySummary(wallet.currencyGroup);
  return (
    <Box flexDirection="row" gap="m" px="m" pb="m">
      {sides.map(({ side, event, alignItems }) => (
        <TouchableOpacity
          key={side}
          flex={1}
          gap="xxxs"
          alignItems={alignItems}
          onPress={() => {
            // The event is logged before the sheet is asked for and doesn't depend on how that
            // goes.
            logEvent(event);
            void BottomSheetService.show({
              renderContent: ({ close }) => <BottomSheetBuySell side={side} coin={wallet.name} close={close} />,
            });
          }}
        >
          <Box flexDirection="row" alignItems="center" gap="xxxs">
            <Text variant="label12" color="inkTertiary">
              {t(`trading.open_order.total_${side}.label`)}
            </Text>
            <HelpOutline width={14} height={14} color={colors.inkTertiary} aria-hidden />
          </Box>
          <Figure of={{ ...summary, data: summary.data?.[`total_open_order_${side}`] }} fontFamily="Inter-SemiBold">
            {(total) => hide(formatRupiah(total))}
          </Figure>
        </TouchableOpacity>
      ))}
    </Box>
  );
}

/**
 * Whether it is closed is kept here and nowhere else, so a new mount shows the note again. The tab
 * mounts it only while the list has orders: when the last one goes and another comes later, the
 * note is back.
 */
function Disclaimer() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const [isOpen, setIsOpen] = useState(true);
  // Shared by the whole text area, while the close button lies beside it, so closing the note
  // doesn't open the sheet.
  const explain = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_PELAJARI_SELENGKAPNYA);
    void BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetFAQ close={close} /> });
  };
  // Must stay below the hooks: leaving before them would change their order between renders.
  if (!isOpen) return null;
  return (
    <Box flexDirection="row" alignItems="center" mx="m" mb="s" pl="s" borderRadius="s" bg="canvasSecondary">
      <TouchableOpacity flex={1} minHeight={44} justifyContent="center" onPress={explain}>
        <MarkedText
          py="xs"
          variant="label12"
          color="inkSecondary"
          i18nKey="trading.open_order.disclaimer"
          marks={['plain', { color: 'productPrimary' }]}
        />
      </TouchableOpacity>
      <IconButton accessibilityLabel={t('general.label.close')} onPress={() => setIsOpen(false)}>
        <Close width={16} height={16} color={colors.inkTertiary} />
      </IconButton>
    </Box>
  );
}
