/*
 * Has the exchange calculate the order described by the route's parameters, shows the result and
 * places the order on a press. The parameters are strings that the form has already checked, and
 * they go unchanged to both the calculation and the mutation. One query feeds all the calculated
 * amounts, so they load and fail together. A table per side decides which total stands above the
 * fees and which below.
 */
import { useNavigation } from '@react-navigation/native';
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Box, Button, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CONFIRMATION_CLICK_PASANG_ORDER,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SUCCESS_CREATE_BUY_ORDER,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SUCCESS_CREATE_SELL_ORDER,
  K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_BUY_CONFIRMATION_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_SELL_CONFIRMATION_SCREEN,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { CollapsibleTransactionFees } from '../../shared/CollapsibleTransactionFees';
import { WalletBalanceTextV2 } from '../../shared/WalletBalanceTextV2';
import type { LimitOrderCalculation } from '../api';
import { useQueryLimitOrderCalculate } from '../queries';
import { useMutateOrder } from '../useMutateOrder';

/**
 * The two totals trade places: a buyer sees the amount with tax first and the purchase without it
 * last, a seller the value without tax first and what is received last. The constant type lets the
 * field names pass as keys of the calculation.
 */
const sides = {
  buy: {
    view: K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_BUY_CONFIRMATION_SCREEN,
    success: K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SUCCESS_CREATE_BUY_ORDER,
    first: { label: 'limit_order.buy.amount_paid.label', amount: 'quote_amount_with_tax' },
    last: { label: 'limit_order.buy.purchase_amount.label', amount: 'quote_amount_without_tax' },
  },
  sell: {
    view: K_TRACKING_DOVRA_PAGE_VIEW_LIMIT_ORDER_SELL_CONFIRMATION_SCREEN,
    success: K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SUCCESS_CREATE_SELL_ORDER,
    first: { label: 'limit_order.sell.sale_amount.label', amount: 'quote_amount_without_tax' },
    last: { label: 'limit_order.sell.total_received.label', amount: 'quote_amount_with_tax' },
  },
} as const;

/** What a limit order comes to by the exchange's own reckoning, before the customer places it. */
export default function LimitOrderConfirmationScreen() {
  const { navigationService, route, t } = useCommonProps<'LimitOrderConfirmationScreen'>();
  const {
    currencyGroup,
    tradeType: side,
    isEditOrder,
    orderId,
    orderAmount,
    orderCurrency,
    targetPrice,
  } = route.params;
  const own = sides[side];
  const { logEvent } = useTracking();
  useViewEvent(own.view);
  useNavigationHeader({ navigation: useNavigation(), title: t(`limit_order.${side}.confirmation.header`) });

  // The amount may be rupiah or coins, and amountCurrency tells which. For a buy it can be either,
  // depending on how the form was left, so neither may be assumed here.
  const calculation = useQueryLimitOrderCalculate({
    amount: orderAmount,
    amountCurrency: orderCurrency,
    baseCurrency: currencyGroup,
    expectedPrice: targetPrice,
    quoteCurrency: 'IDR',
    side,
    enabled: true,
  });
  const { data } = calculation;
  const { press, isBusy } = useMutateOrder();

  // The click is logged before the outcome is known, and success only after it, so the two events
  // can differ in number.
  const place = async () => {
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CONFIRMATION_CLICK_PASANG_ORDER);
    // calculated is undefined if the calculation failed, as the button works in that case too. The
    // orderId goes along only for an edit, even if the route carries one otherwise.
    const outcome = await press({
      side,
      currencyGroup,
      amount: orderAmount,
      amountCurrency: orderCurrency,
      targetPrice,
      calculated: data,
      orderId: isEditOrder ? orderId : undefined,
    });
    // With any other outcome the customer stays here with the same figures and can press again.
    if (outcome.is !== 'done') return;
    logEvent(own.success);
    // The snackbar waits for the reset, so it is shown once the market screen has been put in
    // place rather than over this one.
    await navigationService.resetWithHomeScreen('MarketDetailScreen', { currencyGroup, tabRoute: 'order' });
    SnackbarService.show({ type: 'success', description: t(`trade.limit_order.${side}.success.snackbar`) });
  };

  // Spreading the query hands its loading and error state on with the single field, so the text
  // component can show those too. The field type admits only the two totals.
  const rupiah = (field: keyof Pick<LimitOrderCalculation, 'quote_amount_with_tax' | 'quote_amount_without_tax'>) => (
    <WalletBalanceTextV2
      amount={{ ...calculation, data: data?.[field] }}
      currencyGroup="IDR"
      fontFamily="Inter-SemiBold"
      textAlign="right"
    />
  );

  // The button waits for the figures, so an order isn't placed while they are still loading. A
  // failed calculation opens it as well, otherwise an error there would block the order for good.
  // The fees stay undefined until there is data, rather than becoming an object of undefined
  // fields. The tax note stands under the total that includes the rupiah actually moved only for
  // its own side: after the first total for a sale, at the end for a buy.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text color="inkTertiary" textAlign="center">
          {t(`limit_order.${side}.confirmation.amount_received.label`)}
        </Text>
        <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs" mt="xs" mb="xl">
          <WalletLogoByCurrencyGroup currencyGroup={currencyGroup} width={24} height={24} />
          <WalletBalanceTextV2
            amount={{ ...calculation, data: data?.base_amount }}
            currencyGroup={currencyGroup}
            variant="h1"
            flexShrink={1}
          />
        </Box>
        <LabelValue label={t('limit_order.confirmation.type.label')} value="Limit Order" />
        <LabelValue
          label={t('limit_order.target_price.label', { tokenType: currencyGroup })}
          value={`Rp ${formatIDRAmount(targetPrice)}`}
        />
        <LabelValue label={t(own.first.label)} value={rupiah(own.first.amount)} />
        {side === 'sell' && (
          <Text variant="label12" color="inkTertiary">
            {t('limit_order.sell.tax.label')}
          </Text>
        )}
        <CollapsibleTransactionFees
          tradeType={side}
          fees={{
            ...calculation,
            data: data && {
              taxAmount: data.tax_amount,
              taxPercentage: data.tax_percentage,
              bourseFee: data.bourse_fee,
            },
          }}
        />
        <Box borderTopWidth={1} borderColor="outline" my="s" />
        <LabelValue isLabelBold label={t(own.last.label)} value={rupiah(own.last.amount)} />
        {side === 'buy' && (
          <Text variant="label12" color="inkTertiary">
            {t('limit_order.buy.tax.label')}
          </Text>
        )}
      </StyledScrollView>
      <Button
        containerProps={{ mx: 'm', mb: 's' }}
        disabled={!data && !calculation.isError}
        loading={isBusy}
        onPress={() => void place()}
      >
        {t('limit_buy.save.cta')}
      </Button>
    </ScreenContainer>
  );
}
