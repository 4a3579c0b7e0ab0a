/*
 * Shows one open order as a card with its target price, its amount in coins and its total in
 * rupiah. A press on the card opens the order's own screen, while the bin in the corner logs an
 * event and cancels the order without asking. Labels and colour come from `sides`, picked by the
 * order's type; the figures are read from the order as they stand.
 */
import { BalanceText, FormattedBalanceText, formatRupiah, WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, Trash } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_SPECIFIC_OPEN_ORDER } from 'packages/tracking/events';
import { memo, type ReactElement } from 'react';
import type { RetailLimitOrder } from '../limitOrder/api';
import { useMutateCancelSingleOpenOrder } from '../limitOrder/cancel';

/**
 * Holds translation keys and theme colours, not finished texts, so that they are translated at
 * render. The total is what a buyer pays but what a seller receives, hence the separate labels for
 * the same field.
 */
const sides = {
  buy: {
    color: 'productPrimary',
    title: 'trading.open_order.limit_buy.entry',
    amount: 'trading.open_order.buy_amount.label',
    total: 'trading.open_order.amount_paid.label',
  },
  sell: {
    color: 'alertDanger',
    title: 'trading.open_order.limit_sell.entry',
    amount: 'trading.open_order.sell_amount.label',
    total: 'trading.open_order.sell_received.label',
  },
} as const;

type Props = {
  /**
   * The card is memoized and compares props by identity, so a changed order has to arrive as a new
   * object to be drawn again.
   */
  order: RetailLimitOrder;
  /** Logged when the bin is pressed. */
  deleteEventTrackingName: string;
};

/** An order that waits for its price. Its bin cancels it at once. */
export const OpenOrderCard = memo(function OpenOrderCard({ order, deleteEventTrackingName }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // Bound to this order's id. While `isBusy` is true the bin is disabled and dimmed, so that a
  // second press doesn't send the same cancel again.
  const { cancel, isBusy } = useMutateCancelSingleOpenOrder(order.order_id);
  const { base_currency: currencyGroup, type } = order;
  // `type` has to be a key of `sides`; with any other value `side` would be undefined and reading
  // its colour would throw.
  const side = sides[type];

  const open = () => {
    // Hands over the figures along with the id, so the next screen gets them from this card. For a
    // buy of 0.5 coins, `type` is "buy", `amount` is "0.5" and `quoteAmountWithTax` is the same
    // rupiah total that the card shows.
    void navigationService.push('LimitOrderHistoryScreen', {
      orderId: order.order_id,
      type,
      currencyGroup,
      amount: order.base_amount,
      targetPrice: order.target_price,
      quoteAmountWithTax: order.quote_amount_with_tax,
      quoteAmountWithoutTax: order.quote_amount_without_tax,
      taxAmount: order.tax_amount,
      createdAt: order.created_at,
    });
    logEvent(K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_ORDER_CLICK_SPECIFIC_OPEN_ORDER);
  };
  const remove = () => {
    logEvent(deleteEventTrackingName);
    // The whole order is passed, though the hook already knows its id.
    void cancel(order);
  };

  // The outer box is what the bin is positioned against. The wide right padding of the title row
  // keeps a long title from running beneath it.
  return (
    <Box borderBottomWidth={1} borderColor="outline">
      <TouchableHighlight px="m" py="s" gap="xs" borderRadius="none" onPress={open}>
        <Box flexDirection="row" alignItems="center" gap="xs" minHeight={36} pr="xxxl">
          <WalletLogoByCurrencyGroup currencyGroup={currencyGroup} width={18} height={18} />
          <Text variant="label14" fontFamily="Inter-SemiBold" color={side.color} flexShrink={1}>
            {t(side.title)}
          </Text>
          <ChevronRight width={16} height={16} color={colors.inkTertiary} />
        </Box>
        <Row label={t('trading.open_order.taget.label')}>
          <FormattedBalanceText {...figure} value={order.target_price} type="IDR" prefix="Rp" />
        </Row>
        <Row label={t(side.amount)}>
          <FormattedBalanceText {...figure} enableObfuscation value={order.base_amount} prefix={currencyGroup} />
        </Row>
        <Row label={t(side.total)}>
          <BalanceText {...figure} enableObfuscation>
            {formatRupiah(order.quote_amount_with_tax)}
          </BalanceText>
        </Row>
      </TouchableHighlight>
      {/* Beside the card's own press, not within it. */}
      <Box position="absolute" top={10} right={8}>
        <IconButton
          disabled={isBusy}
          opacity={isBusy ? 0.6 : 1}
          onPress={remove}
          accessibilityLabel={t('trading.open_order.erase.label', { currency: currencyGroup })}
          testID="btn-cancel-order"
        >
          <Trash width={20} height={20} color={colors.inkTertiary} />
        </IconButton>
      </Box>
    </Box>
  );
});

/**
 * Shared by the three values so that they line up on the right, and shrink rather than push the
 * label out.
 */
const figure = { fontFamily: 'Inter-SemiBold', textAlign: 'right', flexShrink: 1 } as const;

const Row = ({ label, children }: { label: string; children: ReactElement }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="m">
    <Text variant="label14" color="inkSecondary">
      {label}
    </Text>
    {children}
  </Box>
);
