import { CoinAmountForm } from 'modules/shared/amount/CoinAmountForm';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { Figure } from 'modules/shared/states/Figure';
import { Section } from 'modules/shared/states/Section';
import type { SupportedCurrency } from 'modules/wallet/public';
import { PopupService } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { hasNoAnswer } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { useMutateEarnWithdraw } from '../moves';
import { useEarnAsset } from './useEarnAsset';

/** Takes coins out of flexible earn, back into the wallet. */
export default function EarnWalletWithdrawScreen() {
  const { route } = useCommonProps<'EarnWalletWithdrawScreen'>();
  const { currencyGroup } = route.params;
  const earn = useEarnAsset(currencyGroup);
  return (
    <Section
      of={earn.asset}
      loading={<LoadingCircle style={{ flex: 1 }} />}
      empty={<EmptySearchComponent searchValue={currencyGroup} />}
    >
      {(wallet) => wallet && <Form wallet={wallet} {...earn} />}
    </Section>
  );
}

type Props = Omit<ReturnType<typeof useEarnAsset>, 'asset'> & { wallet: SupportedCurrency };

function Form({ wallet, inEarn, minimum, decimals }: Props) {
  const { navigationService, t } = useCommonProps();
  const { currencyGroup } = wallet;
  const { press, isBusy } = useMutateEarnWithdraw(currencyGroup);
  const held = inEarn.data === undefined ? undefined : String(inEarn.data);
  const refuse = (description: string) => void SnackbarService.show({ type: 'danger', description });

  const withdraw = async (amount: Decimal) => {
    const outcome = await press({ amount: amount.toFixed() });
    if (outcome.is !== 'done') return;
    void navigationService.resetWithHomeScreen('EarnWalletWithdrawSuccessScreen', {
      amount: amount.toFixed(),
      currencyGroup,
    });
  };
  const submit = (amount: Decimal) => {
    if (held === undefined) {
      void inEarn.refetch();
      return refuse(t('general.error.failed_to_load_balance'));
    }
    const rest = bn(held).minus(amount);
    if (rest.lt(0)) return refuse(t('earn.wd.insufficient.snackbar', { currency: currencyGroup }));
    if (rest.isZero() || rest.gte(minimum ?? 0)) return void withdraw(amount);
    void PopupService.show({
      title: t('earn.withdraw.no_apy.popup.title'),
      description: t('earn.withdraw.no_apy.popup.desc', {
        currency: currencyGroup,
        rest: rest.toFormat(),
        value: bn(minimum ?? 0).toFormat(),
      }),
      confirmText: t('earn.withdraw.no_apy.proceed.popup.cta'),
      cancelText: t('earn.withdraw.no_apy.change.popup.cta'),
      onConfirm: () => void withdraw(amount),
    });
  };
  return (
    <CoinAmountForm
      title={t('earn.withdraw.title')}
      wallet={wallet}
      decimals={decimals}
      available={held}
      balanceLabel={t('earn.flexi.wd.earn_balance', { token_name: wallet.name })}
      balanceText={
        <Figure of={inEarn} failedText={t('general.error.failed_to_load_balance')} fontFamily="Inter-SemiBold">
          {(amount) => `${currencyGroup} ${bn(amount).dp(K_MAX_DP_WALLET).toFormat()}`}
        </Figure>
      }
      cta={t('general.cta.continue')}
      isBusy={isBusy || (held === undefined && !hasNoAnswer(inEarn))}
      onSubmit={submit}
    />
  );
}
