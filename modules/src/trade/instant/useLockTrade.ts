import type { SupportedCurrency } from 'modules/coins/public';
import { useEKYCRenewal, useKYCGuardCallback } from 'modules/identity/public';
import { useAuth } from 'packages/auth';
import { coverWhile } from 'packages/components/popup/coverWhile';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useFetch } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { readDecimalText, toSmallestUnits } from 'packages/utils/readAmount';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useState } from 'react';
import type { LimitOrderSide } from '../limitOrder/api';
import { lockTrade } from './api';
import { isBalanceTooLow, showBalanceTooLow } from './balanceTooLow';
import { isWhole } from './quote';

type Trade = {
  type: LimitOrderSide;
  coin: SupportedCurrency;
  rupiah: SupportedCurrency;
  source?: string;
  /** What there is of the currency that is spent; without it the exchange decides. */
  available?: string;
};

/** Asks the exchange for a price that it holds, and shows it to be confirmed. */
export function useLockTrade({ type, coin, rupiah, source, available }: Trade) {
  const { isLoggedIn } = useAuth();
  const { isPermissionGranted } = useEKYCRenewal();
  const { validateKYC } = useKYCGuardCallback();
  const askForQuote = useFetch(lockTrade);
  const [isBusy, setIsBusy] = useState(false);
  const isOpen = useIsOpen();
  const [fromWallet, toWallet] = type === 'buy' ? [rupiah, coin] : [coin, rupiah];

  /**
   * `chosen` is what the customer has chosen to spend before the form showed it in the other currency. Tax and fee come on
   * top of that: where it is more than the customer has, the choice itself counts.
   */
  const ask = async (amount: Decimal, typed: SupportedCurrency, chosen?: Decimal): Promise<void> => {
    if (!isPermissionGranted('trade')) return;
    const isTooMuch = (spent?: Decimal) => available !== undefined && spent?.gt(available);
    if (typed === fromWallet && isTooMuch(amount)) return showBalanceTooLow(type, coin);

    const spendChoice = async () =>
      chosen && !isTooMuch(chosen) ? ask(chosen, fromWallet) : showBalanceTooLow(type, coin);
    const question = {
      amount: toSmallestUnits(amount, typed.decimal_point ?? 0),
      currencyAmount: typed.currencyGroup,
      fromCurrency: fromWallet.currencyGroup,
      toCurrency: toWallet.currencyGroup,
    };
    setIsBusy(true);
    try {
      const { payload: trade } = (await coverWhile(() => askForQuote(question))).data;
      if (!isOpen.current) return;
      if (!isWhole(trade)) {
        SnackbarService.show({ type: 'danger', description: i18n.t('trade.error.estimation.price') });
      } else if (isTooMuch(readDecimalText(trade.debit.totalAmountDecimal))) {
        await spendChoice();
      } else {
        const screen = type === 'buy' ? 'BuyTradeConfirmationScreen' : 'SellTradeConfirmationScreen';
        void navigationService.navigate(screen, { fromWallet, toWallet, trade, source });
      }
    } catch (error) {
      // Whatever else went wrong has been told.
      if (isBalanceTooLow(error)) await spendChoice();
    } finally {
      setIsBusy(false);
    }
  };
  const lock = (amount: Decimal, typed: SupportedCurrency, chosen?: Decimal) => {
    if (!isLoggedIn) return void navigationService.navigate('RegisterScreen');
    // Whoever isn't verified can have no money here: that it is too little would lead them nowhere.
    validateKYC({ callback: () => void ask(amount, typed, chosen) });
  };
  return { lock, isBusy };
}
