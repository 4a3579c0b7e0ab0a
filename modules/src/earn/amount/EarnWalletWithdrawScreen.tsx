/*
 * Takes an amount out of flexible earn, after a check of what would be left there. EarnAmountPage
 * supplies the coin's data to Form, and the form's submit passes the held balance to check. Check
 * refuses, asks or withdraws at once, and only a finished withdrawal resets navigation to the
 * success screen.
 */
import { CoinAmountForm } from 'modules/coins/form/public';
import { useOnceKnown } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Figure } from 'modules/shared/states/Figure';
import { PopupService } from 'packages/components';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { Box, SnackbarService, Text } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { useMutateEarnWithdraw } from '../moves';
import { EarnAmountPage, type EarnFormProps } from './EarnAmountPage';

/** Takes coins out of flexible earn, back into the wallet. */
export default function EarnWalletWithdrawScreen() {
  const { route } = useCommonProps<'EarnWalletWithdrawScreen'>();
  return <EarnAmountPage currencyGroup={route.params.currencyGroup} Form={Form} />;
}

function Form({ wallet, inEarn, minimum, decimals, isLoading }: EarnFormProps) {
  const { navigationService, t } = useCommonProps();
  const { currencyGroup } = wallet;
  const { press, isBusy } = useMutateEarnWithdraw();
  // The limit here is the balance in earn, not the one in the wallet, so it is this query that a
  // submit depends on.
  const { run } = useOnceKnown(inEarn);

  // Reached directly from check or by confirming its popup. Any outcome but done keeps the form
  // open, so the customer can try again.
  const withdraw = async (amount: Decimal) => {
    const outcome = await press({ currencyGroup, amount: amount.toFixed() });
    if (outcome.is !== 'done') return;
    void navigationService.resetWithHomeScreen('EarnWalletWithdrawSuccessScreen', {
      amount: amount.toFixed(),
      currencyGroup,
    });
  };
  // Works on what remains after the withdrawal; a negative rest means more was asked for than is
  // held, and nothing is sent.
  const check = (amount: Decimal, held: string | number) => {
    const rest = bn(held).minus(amount);
    if (rest.lt(0)) {
      const description = t('earn.wd.insufficient.snackbar', { currency: currencyGroup });
      return void SnackbarService.show({ type: 'danger', description });
    }
    // Taking out everything is fine, and so is leaving at least the minimum. With 0.015 held and a
    // minimum of 0.01, withdrawing 0.015 or 0.005 goes ahead, but 0.01 would leave 0.005 and asks
    // first. An unknown minimum counts as 0, so the question is then left out.
    if (rest.isZero() || rest.gte(minimum ?? 0)) return void withdraw(amount);
    void PopupService.show({
      title: t('earn.withdraw.no_apy.popup.title'),
      children: (
        <>
          <Box borderWidth={1} borderColor="outline" borderRadius="s" px="m">
            <LabelValue
              label={t('earn.withdraw.no_apy.popup.label1')}
              value={`${currencyGroup} ${rest.toFormat()}`}
              isValueBold
            />
          </Box>
          <Text color="inkSecondary" textAlign="center" mt="s">
            {t('earn.withdraw.no_apy.popup.label2', {
              currency: currencyGroup,
              value: bn(minimum ?? 0).toFormat(),
            })}
          </Text>
        </>
      ),
      confirmText: t('earn.withdraw.no_apy.proceed.popup.cta'),
      cancelText: t('earn.withdraw.no_apy.change.popup.cta'),
      onConfirm: () => void withdraw(amount),
    });
  };
  // The balance text is rounded to K_MAX_DP_WALLET decimals, while available and check get the
  // figure unrounded.
  return (
    <CoinAmountForm
      title={t('earn.withdraw.title')}
      wallet={wallet}
      decimals={decimals}
      available={inEarn.data?.toString()}
      balanceLabel={t('earn.flexi.wd.earn_balance', { token_name: wallet.name })}
      balanceText={
        <Figure of={inEarn} failedText={t('general.error.failed_to_load_balance')} fontFamily="Inter-SemiBold">
          {(amount) => `${currencyGroup} ${bn(amount).dp(K_MAX_DP_WALLET).toFormat()}`}
        </Figure>
      }
      cta={t('general.cta.continue')}
      isBusy={isBusy || isLoading}
      onSubmit={(amount) => run((held) => check(amount, held))}
    />
  );
}
