/*
 * Takes an amount for flexible earn, checks it and deposits it. EarnAmountPage finds the coin and
 * hands its balances and terms to Form. On submit the wallet balance goes with the amount to
 * check, which stops with a popup, asks in a sheet or goes straight to deposit. Deposit first
 * needs the terms accepted, and only a finished deposit leads to the success screen.
 */
import { CoinAmountForm } from 'modules/coins/form/public';
import { useOnceKnown, WalletBalanceText } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { PopupService } from 'packages/components';
import { BottomSheetService, MarkedText } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { useMutateEarnDeposit } from '../moves';
import { acceptsEarnTerms } from './acceptsEarnTerms';
import { EarnAmountPage, type EarnFormProps } from './EarnAmountPage';
import { EarnLowBalanceBottomSheetContent } from './EarnLowBalanceBottomSheetContent';
import { useWorthInRupiah } from './useWorthInRupiah';

/** Moves coins from the wallet into flexible earn. */
export default function EarnWalletTopupScreen() {
  const { route } = useCommonProps<'EarnWalletTopupScreen'>();
  return <EarnAmountPage currencyGroup={route.params.currencyGroup} Form={Form} />;
}

function Form({ wallet, balance, inEarn, minimum, decimals, isLoading }: EarnFormProps) {
  const { navigationService, t } = useCommonProps();
  const { currencyGroup } = wallet;
  const { press, isBusy } = useMutateEarnDeposit();
  const known = useOnceKnown(balance);
  const worthOf = useWorthInRupiah(currencyGroup);

  // Each way to a deposit runs through here, so the terms can't be skipped. A refusal, or an
  // outcome other than done, leaves the customer on the form. The amount is sent and passed on
  // with toFixed, which writes plain digits without an exponent.
  const deposit = async (amount: Decimal) => {
    if (!(await acceptsEarnTerms())) return;
    const outcome = await press({ currencyGroup, amount: amount.toFixed() });
    if (outcome.is !== 'done') return;
    void navigationService.resetWithHomeScreen('EarnWalletTopupSuccessScreen', {
      amount: amount.toFixed(),
      currencyGroup,
    });
  };
  // The order matters: an amount above the wallet balance ends here with an offer to buy the coin,
  // before the minimum is looked at.
  const check = (amount: Decimal, available: string) => {
    if (amount.gt(available)) {
      const named = { token_name: currencyGroup };
      return void PopupService.show({
        title: t('earn.insufficient_balance.title', named),
        description: t('earn.insufficient_balance.desc', named),
        confirmText: t('earn.insufficient_balance.buy.cta', named),
        cancelText: t('earn.insufficient_balance.reduce.cta'),
        onConfirm: () => void navigationService.push('BuyTradeScreen', { currencyGroup }),
      });
    }
    const held = readDecimalText(inEarn.data);
    // What is in earn already counts towards the minimum: with a minimum of 0.01, 0.002 held and
    // 0.004 entered, 0.004 is lacking. If the held balance or the minimum isn't known, this is 0
    // and the deposit goes on without a warning, so a failed query doesn't block it.
    const lacking = held && minimum ? bn(minimum).minus(amount).minus(held) : bn(0);
    if (lacking.lte(0)) return void deposit(amount);
    // Only a warning: the first button deposits the entered amount unchanged, while the second
    // returns to the form.
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <EarnLowBalanceBottomSheetContent
          close={close}
          title={t('earn.yield_noteligible.popup.title')}
          description1={t('earn.yield.noteligible.popup.increase.cta')}
          currencyGroup={currencyGroup}
          minDifferenceBalance={lacking}
          description={
            <MarkedText
              i18nKey="earn.flexi.insuffiecient_balance.bottomsheet.desc"
              values={{
                currency: currencyGroup,
                flexi_min_balance: bn(minimum ?? 0).toFormat(),
                fiat: worthOf(minimum ?? 0),
              }}
              marks={['plain', 'strong']}
            />
          }
          cta1Text={t('earn.staking_level.cta1')}
          handleCtaPress={() => void deposit(amount)}
          cta2Text={t('earn.staking_level.cta2')}
        />
      ),
    });
  };
  // The form stays busy while the terms or the earn balance are still loading, since check would
  // take their absence for nothing lacking.
  return (
    <CoinAmountForm
      title={t('earn.landing_asset.add_balance.cta')}
      wallet={wallet}
      decimals={decimals}
      available={balance.data?.amount}
      balanceLabel={t('earn.landing_asset.active_balance.label', { token_name: wallet.name })}
      balanceText={<WalletBalanceText currencyGroup={currencyGroup} fontFamily="Inter-SemiBold" />}
      cta={t('general.cta.continue')}
      isBusy={isBusy || isLoading || known.isLoading}
      onSubmit={(amount) => known.run(({ amount: available }) => check(amount, available))}
    />
  );
}
