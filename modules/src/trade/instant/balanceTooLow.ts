/*
 * Recognises a refusal for lack of balance and tells the customer about it, so that asking for a
 * price and confirming a trade respond alike. The popup doesn't depend on an error: `useLockTrade`
 * also shows it when a known balance is below the amount, before any request.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { PopupService } from 'packages/components';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { ApiError } from 'packages/network';
import type { LimitOrderSide } from '../limitOrder/api';

/** Whether the exchange refuses because the customer doesn't have that much. */
export function isBalanceTooLow(error: unknown): boolean {
  // The cast checks nothing at run time, hence the optional steps: an error without a response,
  // such as a lost connection, ends as undefined and the answer is false.
  const body = (error as ApiError | undefined)?.response?.data;
  return body?.code === 'err_user_balance' || body?.message === 'Transfer exceeds balance';
}

/** Rupiah can be deposited; whoever lacks coins can only sell fewer. */
export const showBalanceTooLow = (type: LimitOrderSide, coin: SupportedCurrency) =>
  void PopupService.show(
    type === 'buy'
      ? {
          title: i18n.t('trade.insufficient_balance_popup.title'),
          description: i18n.t('trade.insufficient_balance_popup.desc'),
          confirmText: i18n.t('trade.insufficient_balance_popup.button.deposit'),
          cancelText: i18n.t('trade.insufficient_balance_popup.button.change_amount'),
          onConfirm: () => void navigationService.navigate('TopupRecentScreen'),
        }
      : {
          title: i18n.t('transaction_rejected.reason.insufficient_balance'),
          description: i18n.t('transaction_rejected.reason.insufficient_balance.description', {
            token_name: coin.currencySymbol,
          }),
          confirmText: i18n.t('transaction_rejected.reason.insufficient_balance.button'),
          showCancel: false,
        },
  );
