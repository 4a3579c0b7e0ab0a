/*
 * Takes the rupiah amount of a withdrawal and checks it before the confirmation page opens. The
 * flow in the route picks the source of the balance, and one shared page does the rest for both
 * wallets. Keypad and preset buttons write to the same text entry, from which the amount and the
 * e-wallet limits are worked out on each render. Pressing the button runs the checks in order and
 * passes flow, amount and bank account on through the route.
 */
import { formatRupiah, useOnceKnown, useQueryBalanceWallet, useQueryWallet } from 'modules/coins/public';
import { useQueryAssets } from 'modules/pro/core/public';
import { AmountFieldV2 } from 'modules/shared/amount/AmountFieldV2';
import { shareOf } from 'modules/shared/amount/entry';
import { toShown } from 'modules/shared/amount/entryForm';
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { PresetPercentagesButtons } from 'modules/shared/amount/PresetPercentagesButtons';
import { useKeypad } from 'modules/shared/amount/useKeypad';
import { Bullets } from 'modules/shared/rows/Bullets';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Figure } from 'modules/shared/states/Figure';
import { K_WITHDRAW_TYPE_EWALLET, PayoutCard } from 'modules/user/bank/public';
import { useAuth } from 'packages/auth';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { HelpOutline } from 'packages/icons';
import { combineQueries, type QueryState, useGroupQuery } from 'packages/network';
import { BottomSheetService, Box, Button, SnackbarService, Text, TouchableOpacity } from 'packages/tessel-ui';
import { ClearOfMessages } from 'packages/tessel-ui/snackbar/ClearOfMessages';
import { formatNumber } from 'packages/utils/formatAmount';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useQueryWithdrawalSettings } from './queries';
import { useWithdrawHeader } from './useWithdrawHeader';

/**
 * The keypad, the shown value and the preset shares all take this same number of decimals. They
 * have to agree, or a preset could set an entry that the keypad can't edit.
 */
const WHOLE = 0;

/** How many rupiah are withdrawn, and out of which wallet. */
export default function WithdrawAmountScreen() {
  const { route } = useCommonProps<'WithdrawAmountScreen'>();
  // Each flow has a component of its own because each calls different hooks, and hooks may not be
  // called conditionally within one component. A missing flow means retail, as it does in
  // AmountPage.
  return route.params.flow === 'pro' ? <FromPro /> : <FromRetail />;
}

/** What can be withdrawn, in rupiah. */
type Balance = QueryState<{ amount: string }>;

const FromRetail = () => <AmountPage balance={useQueryBalanceWallet({ currencyGroup: 'IDR' })} />;

/**
 * A Pro wallet without an IDR asset counts as a known balance of '0', not as one that is still
 * loading, so the balance check can still refuse the amount.
 */
const FromPro = () => (
  <AmountPage balance={combineQueries([useQueryAssets()], ({ IDR }) => ({ amount: IDR?.available ?? '0' }))} />
);

/**
 * Knows nothing of where the balance comes from. It only needs a query state with an amount in it,
 * so both flows go through the same checks.
 */
function AmountPage({ balance }: { balance: Balance }) {
  const { navigationService, route, t } = useCommonProps<'WithdrawAmountScreen'>();
  const { flow = 'retail', withdrawType, withdrawData } = route.params;
  const { isLoggedIn } = useAuth();
  const rupiah = useQueryWallet({ currencyGroup: 'IDR' });
  // Undefined until the balance is there, and the preset buttons stay disabled for that long,
  // since a share of an unknown balance means nothing.
  const available = balance.data?.amount;
  const known = useOnceKnown(balance);
  const { minimum, eWalletMaximum, eWalletWarning } = useQueryWithdrawalSettings();
  const { isRefresh, refetchAll } = useGroupQuery();
  // Held as text, as it was typed. It becomes a number only through readTypedAmount, and grouped
  // digits only through toShown.
  const [entry, setEntry] = useState('0');
  const { field, keys } = useKeypad(entry, WHOLE, setEntry);
  const showNotice = useEWalletNotice();
  useWithdrawHeader();

  const amount = readTypedAmount(entry);
  const isEWallet = withdrawType === K_WITHDRAW_TYPE_EWALLET;
  // The maximum itself is still allowed: with a limit of 10000000, an entry of 10000000 passes and
  // 10000001 is too much. Both the red text and the check in goOn read this value, so they can't
  // disagree.
  const isTooMuch = isEWallet && amount.gt(eWalletMaximum);
  const refuse = (description: string) => void SnackbarService.show({ type: 'danger', description });
  // Stops at the first check that fails, so the customer sees one message at a time. The minimum
  // comes before the balance because it can be checked without waiting for the balance.
  const goOn = () => {
    if (!isLoggedIn) return void navigationService.push('RegisterScreen');
    if (amount.lt(minimum)) return refuse(t('withdraw.form.withdraw_amount.hint', { amount: formatRupiah(minimum) }));
    // The comparison uses the balance that run passes in, not the one from this render, which may
    // still be undefined.
    known.run((held) => {
      if (amount.gt(held.amount)) return refuse(t('withdraw.insufficientbalance.popup.title'));
      if (isTooMuch) return showNotice('danger');
      // toFixed without an argument writes out all digits and no exponent, so 1500000 travels as
      // '1500000'. The bank account changes its name here from withdrawData to userBank, which is
      // what the confirmation page reads.
      const confirmed = { flow, amount: amount.toFixed(), userBank: withdrawData };
      void navigationService.push('WithdrawConfirmationScreen', confirmed);
    });
  };
  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <PayoutCard payout={withdrawData} />
        <Box flex={1} minHeight={112} justifyContent="center" px="m" gap="xs">
          <Box pointerEvents="none">
            <AmountFieldV2 wallet={rupiah} value={toShown(entry, WHOLE)} {...field} />
          </Box>
          {isTooMuch ? (
            <Text variant="label12" color="inkDanger" textAlign="center">
              {t('withdraw.e-wallet.input.notice2')}
            </Text>
          ) : isEWallet && amount.gte(eWalletWarning) ? (
            <TouchableOpacity
              flexDirection="row"
              alignItems="center"
              justifyContent="center"
              gap="xxxs"
              hitSlop={12}
              onPress={() => showNotice('warning')}
            >
              <Text variant="label12">{t('withdraw.e-wallet.input.notice')}</Text>
              <HelpOutline width={14} height={14} aria-hidden />
            </TouchableOpacity>
          ) : null}
        </Box>
        <Box mx="m" mb="xs" py="s" borderTopWidth={1} borderColor="outline">
          <ClearOfMessages flexDirection="row" justifyContent="space-between" gap="s">
            <Text color="inkTertiary">{t('withdraw.current_balance.title')}</Text>
            <Figure
              of={balance}
              failedText={t('general.error.failed_to_load_balance')}
              fontFamily="Inter-SemiBold"
              testID="lbl-balance"
            >
              {({ amount }) => formatRupiah(amount)}
            </Figure>
          </ClearOfMessages>
        </Box>
        <PresetPercentagesButtons
          disabled={available === undefined}
          onSelect={(fraction) => setEntry(shareOf(available ?? '0', fraction, WHOLE))}
        />
        <OnScreenKeyboardV2 {...keys} />
      </ScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        loading={isLoggedIn && known.isLoading}
        onPress={goOn}
        testID="btn-confirm-amount"
      >
        {t('send.input_amount.button.confirm')}
      </Button>
    </ScreenContainer>
  );
}

/** What e-wallets themselves allow. */
function useEWalletNotice() {
  const { t } = useCommonProps();
  const { maxUnverifiedBalance, maxVerifiedBalance, maxMonthlyTransaction } = useQueryWithdrawalSettings();
  const lines = [
    t('withdraw.e-wallet.notice.desc1', { ewallet_max_unverified: formatNumber(maxUnverifiedBalance, 0) }),
    t('withdraw.e-wallet.notice.desc2', { ewallet_max_verified: formatNumber(maxVerifiedBalance, 0) }),
    t('withdraw.e-wallet.notice.desc3', { ewallet_max_received: formatNumber(maxMonthlyTransaction, 0) }),
  ];
  // The caller picks the tone when the sheet opens. A warning comes from pressing the hint below
  // the amount and carries a disclaimer; danger comes from a refused confirmation and has a title
  // about exceeding the limit. The three lines are the same in both.
  return (type: 'danger' | 'warning') =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t(type === 'danger' ? 'withdraw.e-wallet.notice.exceed.title' : 'withdraw.e-wallet.notice.title')}
          detail={
            <Box mt="m">
              <Bullets of={lines} />
            </Box>
          }
          text={type === 'warning' ? t('withdraw.e-wallet.notice.disclaimer') : undefined}
        >
          <Button onPress={close}>{t('withdraw.e-wallet.notice.cta')}</Button>
        </SheetMessage>
      ),
    });
}
