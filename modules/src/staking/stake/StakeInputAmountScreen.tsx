/*
 * Takes the amount to stake and leads it through the checks up to the request. `submit` compares
 * it with the wallet: too much leads to an offer to buy, otherwise `stake` asks for consent and
 * sends the move. The longest unstake duration has to be known first, because the consent sheet
 * states it. Only a finished move leads on to the success screen.
 */
import { CoinAmountForm } from 'modules/coins/form/public';
import { useOnceKnown, useQueryBalanceWallet, WalletBalanceText } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { PopupService } from 'packages/components';
import { hasNoAnswer } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { useMutateStake } from '../moves';
import { useQueryUnstakingDurations } from '../queries';
import { StakedCoin, type StakedCoinProps } from '../StakedCoin';
import { confirmStake } from './StakingConfirmationBottomSheet';

/** Moves the exchange's own token from the wallet into staking. */
export default function StakeInputAmountScreen() {
  return <StakedCoin>{(coin) => <Form {...coin} />}</StakedCoin>;
}

function Form({ wallet, ...decimals }: StakedCoinProps) {
  const { navigationService, t } = useCommonProps();
  const { currencyGroup } = wallet;
  const balance = useQueryBalanceWallet({ currencyGroup });
  const durations = useQueryUnstakingDurations(currencyGroup);
  const { press, isBusy } = useMutateStake(currencyGroup);
  const known = useOnceKnown(balance);
  // Undefined until the durations are known, which `submit` tells apart from 0: durations of 0 and
  // 7 days give 7, and a single instant one gives 0.
  const longest = durations.data && Math.max(0, ...durations.data.map(({ duration_in_days }) => duration_in_days));

  const offerPurchase = () =>
    void PopupService.show({
      title: t('staking.insufficient_balance.popup.title', { token_name: currencyGroup }),
      description: t('staking.insufficient_balance.popup.desc', { tokenType: currencyGroup }),
      confirmText: t('staking.insufficient_balance.popup.buy.cta', { tokenType: currencyGroup }),
      cancelText: t('staking.insufficient_balance.popup.buy.change'),
      onConfirm: () => void navigationService.navigate('MarketDetailScreen', { currencyGroup }),
    });
  const stake = async (entered: Decimal) => {
    const amount = entered.toFixed();
    // Nothing has been sent up to here, so a sheet closed without consent simply leads back to the
    // form.
    if (!(await confirmStake({ amount, maxDurationDays: longest ?? 0 }))) return;
    const outcome = await press({ currencyGroup, amount });
    // With any other outcome the customer stays on the form and isn't told of a success.
    if (outcome.is === 'done') {
      void navigationService.resetWithHomeScreen('StakeSuccessScreen', { amount, currencyGroup });
    }
  };
  const submit = (amount: Decimal, available: string) => {
    // The whole balance may be staked; only more than that leads to the offer.
    if (amount.gt(available)) return offerPurchase();
    // The customer is to know how long it takes to get the tokens back.
    if (longest === undefined) {
      // Asks again in the background, so that a later press can succeed; this one ends with the
      // message.
      void durations.refetch();
      return void SnackbarService.show({ type: 'danger', description: t('snackbar.502') });
    }
    void stake(amount);
  };
  // Waiting ends for durations that got no answer too. Otherwise the button would stay busy, and
  // `submit` could never ask for them again.
  const isWaiting = known.isLoading || (durations.data === undefined && !hasNoAnswer(durations));
  return (
    <CoinAmountForm
      title={t('staking.dvq.header')}
      wallet={wallet}
      {...decimals}
      available={balance.data?.amount}
      balanceLabel={t('staking.input.available_balance', { tokenType: currencyGroup })}
      balanceText={<WalletBalanceText currencyGroup={currencyGroup} fontFamily="Inter-SemiBold" />}
      cta={t('settings.change_pin.button.continue')}
      isBusy={isBusy || isWaiting}
      onSubmit={(amount) => known.run(({ amount: available }) => submit(amount, available))}
    />
  );
}
