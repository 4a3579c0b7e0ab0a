/*
 * Takes the amount to unstake and compares it with the staked balance. An amount within the
 * balance goes on to the confirmation screen, which works out the cost; a larger one opens a sheet
 * that sets it against the balance. Nothing is requested from here, so leaving the form has no
 * effect on the stake.
 */
import { CoinAmountForm } from 'modules/coins/form/public';
import { useOnceKnown } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SheetMessage } from 'packages/components/SheetMessage';
import { BottomSheetService, Box, Button } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { useQueryStakingBalance } from '../queries';
import { StakedCoin, type StakedCoinProps } from '../StakedCoin';
import { StakingBalanceText } from '../StakingBalanceText';

/** How much the customer takes out of staking; what that costs is shown next. */
export default function UnstakeInputAmountScreen() {
  return <StakedCoin>{(coin) => <Form {...coin} />}</StakedCoin>;
}

function Form({ wallet, ...decimals }: StakedCoinProps) {
  const { navigationService, t } = useCommonProps();
  const { currencyGroup } = wallet;
  const staked = useQueryStakingBalance(currencyGroup);
  // `submit` runs through `known`, so it is given a balance that has been loaded and needn't deal
  // with an unknown one.
  const known = useOnceKnown(staked);
  const submit = (entered: Decimal, available: NonNullable<typeof staked.data>) => {
    // Written without an exponent, since the string goes on as a route parameter and from there
    // into the requests.
    const amount = entered.toFixed();
    // Equal is allowed, so the whole stake can be taken out: with 100 staked, 100 goes on and
    // 100.01 opens the sheet.
    if (entered.lte(available))
      return void navigationService.navigate('UnstakeConfirmationScreen', { amount, currencyGroup });
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <BottomSheetUnstakeInsufficientBalance amount={amount} currencyGroup={currencyGroup} close={close} />
      ),
    });
  };
  // The form gets the balance as a string, and undefined while it is loading; `isBusy` covers that
  // time.
  return (
    <CoinAmountForm
      title={t('staking.dvq.unstake.header')}
      wallet={wallet}
      {...decimals}
      available={staked.data?.toString()}
      balanceLabel={t('staking.input.locked_balance', { tokenType: currencyGroup })}
      balanceText={<StakingBalanceText currencyGroup={currencyGroup} fontFamily="Inter-SemiBold" textAlign="right" />}
      cta={t('settings.change_pin.button.continue')}
      isBusy={known.isLoading}
      onSubmit={(amount) => known.run((available) => submit(amount, available))}
    />
  );
}

type SheetProps = { amount: string; currencyGroup: string; close: () => void };

/**
 * Only explains and closes; the form beneath keeps its place for another amount. The balance is
 * read by `StakingBalanceText` itself, so just the entered amount is passed in.
 */
function BottomSheetUnstakeInsufficientBalance({ amount, currencyGroup, close }: SheetProps) {
  const { t } = useCommonProps();
  return (
    <SheetMessage
      title={t('staking.unstake.error.title', { token_name: currencyGroup })}
      detail={
        <Box mt="m">
          <LabelValue
            label={t('history.unstake_now.tray.label.amount')}
            value={`${currencyGroup} ${formatNumber(amount)}`}
          />
          <LabelValue
            label={t('staking.locked_balance')}
            value={<StakingBalanceText currencyGroup={currencyGroup} textAlign="right" />}
          />
        </Box>
      }
    >
      <Button onPress={close}>{t('send.insufficientbalance.popup.button')}</Button>
    </SheetMessage>
  );
}
