/*
 * Takes an amount through the checks that stand between typing it and reviewing the send. The
 * local rules come first, as they need no request; then the exchange is asked for a quote, and its
 * total is held against the balance. Each path ends in a function for useFollow to carry on with,
 * either to the summary screen or to a message that names the obstacle. A typed amount and the
 * whole balance share the rules but differ in what they ask and pass on.
 */
import { type Next, useFollow } from 'modules/shared/screen/useFollow';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useFetch } from 'packages/network';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { readSmallestUnits, toSmallestUnits } from 'packages/utils/readAmount';
import { askFee } from '../fees/api';
import type { Send } from '../routes';
import { type Breach, findBreach } from './rules';
import {
  BottomSheetSendInsufficientBalance,
  BottomSheetSendLimitExceeded,
  BottomSheetSendMinimumAmount,
  BottomSheetSendMinimumGrossAmount,
} from './sheets';
import { useSendRules } from './useSendRules';

/** Weighs an amount against the rules, the fee and the balance, and goes on to the review or says what is in the way. */
export function useCheckAmount(send: Send, balance = '0') {
  const { t } = useTranslation();
  const ask = useFetch(askFee);
  const { isBusy, follow } = useFollow();
  const { rules, fee, extraFee, limit } = useSendRules(send);
  const { wallet, walletChild, address, memo, username } = send;
  const { tokenSymbol: currency, decimal_point: decimals } = walletChild;

  const show = (sheet: (close: () => void) => React.ReactElement) =>
    void BottomSheetService.show({ renderContent: ({ close }) => sheet(close) });

  // One message for each breach. As a Record over Breach it fails to compile when a new rule has
  // no message here.
  const tell: Record<Breach, (amount: Decimal) => void> = {
    minimum: () =>
      show((close) => <BottomSheetSendMinimumAmount amount={rules.minimum} wallet={wallet} close={close} />),
    unit: () =>
      SnackbarService.show({
        type: 'danger',
        description: t('send.belowminimum.snackbar', {
          amount: formatNumber(rules.unit, decimals),
          currency: wallet.currencyGroup,
        }),
      }),
    limit: (amount) =>
      show((close) => (
        <BottomSheetSendLimitExceeded
          walletSendAmount={amount}
          remainingSendLimit={limit?.remaining_quota ?? ''}
          sendDailyLimit={limit?.daily_quota ?? ''}
          wallet={wallet}
          close={close}
        />
      )),
    gross: () =>
      show((close) => (
        <BottomSheetSendMinimumGrossAmount additionalFee={extraFee} walletFee={fee} wallet={wallet} close={close} />
      )),
  };
  const tellBalanceTooLow = (amount: Decimal, walletFee: Decimal) =>
    show((close) => (
      <BottomSheetSendInsufficientBalance {...{ walletFee, balance, wallet, close }} walletSendAmount={amount} />
    ));

  const quote = (question: { transferAmount: string | 0; useMax: boolean; isUseStakingBenefitQuota?: boolean }) =>
    coverWhile(async () => {
      // An empty memo is sent as null, as is a missing one.
      const toAddress = { address, currency, memo: memo || null, username };
      return (await ask({ currency, toAddress, ...question })).data.payload;
    });

  // Only prepares the step: navigation happens when the returned function is called. False becomes
  // undefined, so the param is set only for a free send.
  const review = (how: { amount: string } | { isSendMax: true }, isFree = rules.isFree): Next => {
    const isUseStakingBenefitQuota = isFree || undefined;
    return () => navigationService.navigate('SendSummaryScreen', { ...send, ...how, isUseStakingBenefitQuota });
  };

  return {
    isBusy,
    check: (amount: Decimal) =>
      follow(async () => {
        const breach = findBreach(amount, rules);
        if (breach) return () => tell[breach](amount);
        const { isFree } = rules;
        const answer = await quote({
          transferAmount: toSmallestUnits(amount, decimals),
          useMax: false,
          isUseStakingBenefitQuota: isFree,
        });
        // The answer counts in smallest units and the balance in whole ones, so the total is
        // converted before they are compared. Without a readable total the send must not go on.
        const total = readSmallestUnits(answer.totalAmount, decimals);
        if (!total) throw new Error('No total of the send');
        // A total equal to the balance passes. With a balance of 1, a total of 1.0005 stops here.
        if (total.gt(balance)) {
          return () => tellBalanceTooLow(amount, readSmallestUnits(answer.feeAmount, decimals) ?? bn(0));
        }
        // toFixed writes plain digits; toString could turn 0.0000001 into "1e-7".
        return review({ amount: amount.toFixed() }, isFree);
      }),
    checkAll: () =>
      follow(async () => {
        const amount = bn(balance).dp(Math.min(decimals, K_MAX_DP_WALLET));
        // The flag skips the rule on the smallest unit, which is meant for typed amounts. The
        // minimum, the limit and the gross minimum still apply.
        const breach = findBreach(amount, rules, true);
        if (breach) return () => tell[breach](amount);
        if (rules.isFree) return review({ isSendMax: true });
        try {
          // The answer isn't read; what matters is that the request succeeds. The amount is 0
          // because useMax stands for the whole balance.
          await quote({ transferAmount: 0, useMax: true });
        } catch (error) {
          // A refused quote is put down to the balance only if the known fee exceeds it. Other
          // errors are thrown on, so that they aren't mistaken for a lack of funds.
          if (fee.gt(balance)) return () => tellBalanceTooLow(bn(0), fee);
          throw error;
        }
        return review({ isSendMax: true });
      }),
  };
}
