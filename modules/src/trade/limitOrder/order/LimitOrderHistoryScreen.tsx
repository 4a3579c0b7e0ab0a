/*
 * Shows an open order from the route's parameters and lets the customer cancel it or take it back
 * to the form. The order's own amounts are there at once, while a calculation adds the tax
 * percentage and the exchange fee when it arrives. Cancelling leaves the screen only on success.
 * Editing passes the order on and changes nothing by itself.
 */
import { useQueryWallet, WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_OPEN_ORDER_DETAIL_CLICK_BATALKAN_ORDER } from 'packages/tracking/events';
import { formatNumber } from 'packages/utils';
import { bn } from 'packages/utils/bn';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { writeDate } from 'packages/utils/writeDate';
import { writePercentage } from '../../shared/writePercentage';
import { useMutateCancelSingleOpenOrder } from '../cancel';
import { useQueryLimitOrderCalculate } from '../queries';

/** One open order with all its figures, which can still be changed or cancelled. */
export default function LimitOrderHistoryScreen() {
  const { navigationService, route, t } = useCommonProps<'LimitOrderHistoryScreen'>();
  // The rest pattern gathers the rupiah figures. They come from whoever opened the screen and
  // aren't read again here, so they stay as they were at that moment.
  const { orderId, type, currencyGroup, amount, targetPrice, createdAt, ...quote } = route.params;
  const { quoteAmountWithTax, quoteAmountWithoutTax, taxAmount } = quote;
  const { logEvent } = useTracking();
  const coin = useQueryWallet({ currencyGroup });
  const { cancel, isBusy } = useMutateCancelSingleOpenOrder(orderId);
  // Always asks in coins, for both sides, since the route's amount is in coins. Only the
  // percentage and the fee are used from the answer; the totals remain those of the order, so the
  // two sources don't compete for the same row.
  const { data: fees } = useQueryLimitOrderCalculate({
    amount,
    amountCurrency: currencyGroup,
    baseCurrency: currencyGroup,
    expectedPrice: targetPrice,
    quoteCurrency: 'IDR',
    side: type,
    enabled: true,
  });
  const isBuy = type === 'buy';
  const rupiah = (value: string) => `Rp ${formatNumber(value, 0)}`;
  const coins = `${currencyGroup} ${formatNumber(amount)}`;
  // fees is undefined until the calculation arrives, so the label has to cope with a missing
  // percentage.
  const percentage = { value: writePercentage(fees?.tax_percentage) };

  const remove = async () => {
    logEvent(K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_OPEN_ORDER_DETAIL_CLICK_BATALKAN_ORDER);
    // A falsy result keeps the screen open, with the order still in view for another attempt.
    if (await cancel({ order_id: orderId, base_currency: currencyGroup, type })) void navigationService.back();
  };
  // The form expects what the customer spends: rupiah with tax for a buy, coins for a sale. A buy
  // of 0.5 coins that costs 505000 with tax therefore passes 505000; passing 0.5 would be read as
  // rupiah.
  const edit = () =>
    void navigationService.navigate('LimitTradeScreen', {
      amount: isBuy ? quoteAmountWithTax : amount,
      currencyGroup,
      isEditOrder: true,
      orderId,
      targetPrice,
      tradeType: type,
    });

  // The amount without tax stands above the tax for a sale and below it for a buy, and the total
  // with tax closes both lists. The fee row is missing until the calculation is there, and also
  // for a fee of zero, which is compared as a number so that '0.00' counts as zero. Edit is
  // disabled while a cancellation runs, so an order that is about to vanish can't be taken to the
  // form.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Box flexDirection="row" alignItems="center" mb="m">
          <Box flex={1}>
            <Text variant="h3" accessibilityRole="header">
              {t(isBuy ? 'trading.open_order.limit_buy.entry' : 'trading.open_order.limit_sell.entry')}
            </Text>
            <Text color="inkTertiary">{coin?.name ?? currencyGroup}</Text>
          </Box>
          <WalletLogoByCurrencyGroup currencyGroup={currencyGroup} width={32} height={32} />
        </Box>
        <LabelValue
          label={t('trading.limit_order.details.date.label')}
          value={writeDate(createdAt, 'DD MMMM YYYY, HH:mm')}
        />
        <LabelValue label={t('trading.limit_order.details.type.label')} value="Limit Order" />
        <LabelValue
          label={t('trading.limit_order.details.price_target.label')}
          value={`Rp ${formatIDRAmount(targetPrice)}`}
        />
        <LabelValue
          label={t(isBuy ? 'trading.limit_order.details.amount_received.label' : 'limit_sell.sell_amount.label')}
          value={coins}
        />
        {!isBuy && (
          <LabelValue label={t('trading.limit_order.details.sell_value.label')} value={rupiah(quoteAmountWithoutTax)} />
        )}
        <LabelValue
          label={t(isBuy ? 'trading.limit_order.details.ppn.label' : 'sell_confirmation.label.tax', percentage)}
          value={rupiah(taxAmount)}
        />
        {fees && !bn(fees.bourse_fee.amount).isZero() && (
          <LabelValue label={fees.bourse_fee.name} value={rupiah(fees.bourse_fee.amount)} />
        )}
        {isBuy && (
          <LabelValue label={t('trade.limit_sell.estimated_buy.label')} value={rupiah(quoteAmountWithoutTax)} />
        )}
        <Box borderTopWidth={1} borderColor="outline" my="s" />
        <LabelValue
          isLabelBold
          isValueBold
          label={t(
            isBuy
              ? 'trading.limit_order.details.total_paid.label'
              : 'trading.limit_order.details.amount_received.label',
          )}
          value={rupiah(quoteAmountWithTax)}
        />
        <Button variant="text-button" textColor="dangerPrimary" loading={isBusy} onPress={() => void remove()}>
          {t('trading.limit_order.details.cancel.cta')}
        </Button>
      </StyledScrollView>
      <Button variant="secondary" containerProps={{ mx: 'm', mb: 's' }} disabled={isBusy} onPress={edit}>
        {t('trading.limit_order.details.edit.cta')}
      </Button>
    </ScreenContainer>
  );
}
