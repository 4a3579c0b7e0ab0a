/*
 * Takes what the form holds through login, identity and permission, then judges it against a
 * freshly read price and the known limits. A problem ends in a snackbar or a sheet, and an order
 * without one goes to the confirmation screen. Nothing is placed here. The form's entry is read as
 * it was at the press, and the only way back into it is the sheet that fills in the remaining
 * room.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { useEKYCRenewal, useKYCGuardCallback } from 'modules/identity/public';
import { useQueryEstimationTradingPriceOnce } from 'modules/prices/public';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_LANJUTKAN,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_FAILED_CREATE_BUY_ORDER,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_FAILED_CREATE_SELL_ORDER,
} from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import {
  useQueryLimitOrderCalculate,
  useQueryLimitOrderHistorySummary,
  useQueryOpenOrderConfig,
  useQueryTradeRules,
} from '../queries';
import { findProblem, isPriceTooSoon, roomBeside, rupiahAndCoins, type Terms } from './checks';
import { ExceededOpenOrderBottomSheet, InsufficientBalanceBottomSheet } from './sheets';
import type { EditedOrder, LimitOrderEntry } from './useLimitOrder';

const failedEvents = {
  buy: K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_FAILED_CREATE_BUY_ORDER,
  sell: K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_FAILED_CREATE_SELL_ORDER,
};

/** Checks an order against the price of this moment and all that limits it, and shows it to be confirmed. */
export function useSaveOrder(entry: LimitOrderEntry, { currencyGroup }: SupportedCurrency, edited?: EditedOrder) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { isLoggedIn } = useAuth();
  const { isPermissionGranted } = useEKYCRenewal();
  const { validateKYC } = useKYCGuardCallback();
  const { refetch: readPrice } = useQueryEstimationTradingPriceOnce({ currencyGroup });
  const { data: rule } = useQueryTradeRules({ currencyGroup });
  const { data: config } = useQueryOpenOrderConfig();
  const { side } = entry.order;
  const { data: summary } = useQueryLimitOrderHistorySummary(side === 'buy' ? 'IDR' : currencyGroup);
  // Disabled, so it asks only when affordable calls it. Declaring the amount as coins fits that
  // case: chosen is set only while the form shows the currency that isn't spent, which for a buyer
  // is coins.
  const { refetch: calculate } = useQueryLimitOrderCalculate({
    amount: entry.order.amount.toFixed(),
    amountCurrency: currencyGroup,
    baseCurrency: currencyGroup,
    expectedPrice: entry.order.price.toFixed(),
    quoteCurrency: 'IDR',
    side,
    enabled: false,
  });
  const [isBusy, setIsBusy] = useState(false);
  const isOpen = useIsOpen();

  /** Tax and fee come on top of coins: where that is more than a buyer has, the rupiah that they chose count. */
  const affordable = async ({ order, chosen, balance }: LimitOrderEntry) => {
    // Without a known balance, or with a choice that is itself above it, the order stays as it is
    // and findProblem judges it.
    if (!chosen || side !== 'buy' || !balance.data || chosen.gt(balance.data)) return order;
    const { data } = await calculate({ cancelRefetch: false });
    // With a balance of 100000 and 100000 chosen, coins that come to 100300 with tax are replaced
    // by an order for 100000 rupiah. If the calculation brings no data, the coins stand.
    return data && bn(data.quote_amount_with_tax).gt(balance.data)
      ? { ...order, amount: chosen, isRupiah: true }
      : order;
  };

  const check = async () => {
    // As it was at the press, whatever is typed while the price is on its way.
    const { balance } = entry;
    // Both requests run side by side, and cancelRefetch: false joins one already under way instead
    // of starting it again.
    const [{ data: prices }, order] = await Promise.all([readPrice({ cancelRefetch: false }), affordable(entry)]);
    // The customer may have left during the wait; a sheet or a new screen must not appear then.
    if (!isOpen.current) return;

    const ownPrice = bn(edited?.targetPrice ?? 0);
    // Whatever hasn't arrived stays undefined and raises no problem. ownValue is in rupiah for
    // both sides: a sale of 0.5 coins at 1000000 counts as 500000.
    const terms: Terms = {
      currentPrice: prices?.[`${side}Price`],
      minimum: rule?.min_trading_amount,
      maximum: rule?.max_trading_amount,
      balance: balance.data,
      allowance: summary?.[`remaining_open_order_${side}`],
      ownValue: edited && (side === 'buy' ? edited.amount : ownPrice.times(edited.amount).toFixed()),
    };
    // Several limits can be broken at once, yet one is named: in the tests 1000001 is above
    // maximum, balance and allowance, and gives 'maximum'.
    const problem = findProblem(order, terms);
    const { rupiah } = rupiahAndCoins(order);
    const refuse = (description: string) =>
      void SnackbarService.show({ type: 'danger', description, actionText: 'OK' });

    // Each case returns, so the navigation below is reached only without a problem.
    switch (problem) {
      case 'price': {
        // The field says so too, unless its own price is older.
        const isSeen = entry.currentPrice && isPriceTooSoon(side, order.price, bn(entry.currentPrice));
        // If the form still knows 1000 and the price just read is 990, a buy at 995 looks fine in
        // the field, so the snackbar has to say it.
        return isSeen ? undefined : refuse(t(`limit_${side}.target.error`, { currency: currencyGroup }));
      }
      case 'minimum':
        // The assertion relies on findProblem naming a limit only where the terms had one.
        return refuse(t('limit_order.min_amount.snackbar', { value: formatNumber(rule!.min_trading_amount, 0) }));
      case 'maximum':
        return refuse(
          t(`trading.limit_${side}_order.max_trading.snackbar`, {
            currency: currencyGroup,
            max_trading_amount: formatNumber(rule!.max_trading_amount, 0),
          }),
        );
      case 'balance':
        logEvent(failedEvents[side]);
        return void BottomSheetService.show({
          renderContent: ({ close }) => (
            <InsufficientBalanceBottomSheet close={close} currencyGroup={currencyGroup} tradeType={side} />
          ),
        });
      case 'allowance': {
        logEvent(failedEvents[side]);
        // One figure serves both the sheet's row and the amount that its button enters.
        const remaining = roomBeside(terms)!.toFixed();
        return void BottomSheetService.show({
          renderContent: ({ close }) => (
            <ExceededOpenOrderBottomSheet
              close={close}
              currencyGroup={currencyGroup}
              tradeType={side}
              orderAmount={rupiah.toFixed()}
              summary={{ ...summary!, [`remaining_open_order_${side}`]: remaining }}
              config={config}
              onPressOK={() => entry.enterRupiah(remaining)}
            />
          ),
        });
      }
    }
    // Sends the order that was checked, which may be in rupiah though the form shows coins.
    // toFixed keeps small amounts out of exponent notation.
    void navigationService.navigate('LimitOrderConfirmationScreen', {
      currencyGroup,
      tradeType: side,
      isEditOrder: edited !== undefined,
      orderId: edited?.orderId,
      orderAmount: order.amount.toFixed(),
      orderCurrency: order.isRupiah ? 'IDR' : currencyGroup,
      targetPrice: order.price.toFixed(),
    });
  };

  const goOn = () => {
    if (!isPermissionGranted('trade')) return;
    setIsBusy(true);
    // Clears the busy state however the check ends, be it a refusal, an early return or an error.
    void check().finally(() => setIsBusy(false));
  };
  const save = () => {
    Keyboard.dismiss();
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_LANJUTKAN);
    if (!isLoggedIn) return void navigationService.navigate('RegisterScreen');
    // Whoever isn't verified can have no money here: that it is too little would lead them nowhere.
    validateKYC({ callback: goOn });
  };
  return { save, isBusy };
}
