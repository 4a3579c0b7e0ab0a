/*
 * Shows a payment that has to be approved in another app: the amount, what to do there, the time
 * left, the fee and what arrives. The countdown and the search for the arrived money together
 * decide whether the payment counts as expired, which swaps the instructions for a way to try
 * again. Meanwhile two hooks wait to call `goHome`, one on a message or a return to the app, the
 * other on the arrival of the money. The screens for the single e-wallets supply the texts, the
 * total and both ways out.
 */
import { formatRupiah } from 'modules/coins/public';
import { timerFormatWithHours } from 'modules/shared/controls/timerFormat';
import { useCountdown } from 'modules/shared/controls/useCountdown';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Image, MarkedText, Text } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { ExpiredView } from '../../channels/ExpiredView';
import { depositState } from '../../outcome/depositState';
import { useArrival } from '../../outcome/useArrival';
import { useArrivalLeadsHome } from '../../outcome/useGoHome';
import { useDepositHeader } from '../../useDepositHeader';
import type { EWalletPayment } from '../api';
import { useListenEWalletPayment } from '../useListenEWalletPayment';

type Props = {
  payment: EWalletPayment;
  /** Keys of what to do in the e-wallet's app. */
  title: string;
  desc: string;
  /** What arrives. */
  total: Decimal | undefined;
  /**
   * Leads to a new attempt; offered once the payment has expired.
   */
  onRetry: () => void;
  goHome: () => void;
};

/**
 * Whole seconds left by this device's clock, cut off and not below zero: 90.7 seconds give 90, a
 * moment already past gives 0. The moment must therefore be in device time, as `toDeviceTime`
 * makes it.
 */
const secondsUntil = (moment: string) => Math.max(0, Math.trunc((Date.parse(moment) - Date.now()) / 1000));

/** A payment that waits for the customer's yes in the e-wallet's own app, until its time is up. */
export function PaymentInstructions({ payment, title, desc, total, onRetry, goHome }: Props) {
  const { t } = useTranslation();
  const { amount, logoUrl, result } = payment;
  const { expired_date: until, fee } = result;
  const { seconds } = useCountdown(until ? secondsUntil(until) : 0);
  // Without a moment the countdown gets 0 too, so the check of `until` keeps a payment without a
  // time limit from expiring at once.
  const isTimeOver = until !== undefined && seconds === 0;
  // Looks for the amount paid as well as for what is left of it after the fee. `toFixed` writes
  // the total as plain digits, without an exponent; with no total, the amount alone is looked for.
  const { hasArrived } = useArrival({ amounts: [amount, ...(total ? [total.toFixed()] : [])] });
  const isExpired = depositState({ isAwaited: !isTimeOver, hasArrived, isTimeOver }) === 'expired';
  // Goes on after the time is over, so a customer who comes back late is led home as well.
  useListenEWalletPayment(goHome);
  // The payment may have been made on another device.
  useArrivalLeadsHome(hasArrived, amount, goHome);
  useDepositHeader();

  // The amount and the button home stay in both states. A missing fee reads as 0% and zero rupiah,
  // and a total of zero still gets its row, because a Decimal is an object and so counts as true.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
        <Box alignItems="center" mb="xl">
          {logoUrl ? <Image source={{ uri: logoUrl }} width={64} height={64} resizeMode="contain" /> : null}
          <Text
            color="inkSecondary"
            textAlign="center"
            mt="s"
            accessibilityLiveRegion="polite"
            testID={isExpired ? undefined : 'lbl-pending-deposit'}
          >
            {t(isExpired ? 'ovo_deposit.label.failed_deposit' : 'ovo_deposit.label.pending_deposit')}
          </Text>
          <Text variant="h1" textAlign="center" accessibilityRole="header">
            {formatRupiah(amount)}
          </Text>
        </Box>
        {isExpired ? (
          <ExpiredView handleNavigateRetryDeposit={onRetry} />
        ) : (
          <>
            <Text variant="h3" accessibilityRole="header">
              {t(title)}
            </Text>
            <MarkedText variant="label14" color="inkSecondary" mt="xxs" i18nKey={desc} marks={['plain', 'strong']} />
            {until && (
              <Box
                flexDirection="row"
                alignItems="center"
                justifyContent="space-between"
                gap="s"
                my="l"
                p="m"
                borderWidth={1}
                borderColor="canvasOutline"
                borderRadius="s"
              >
                <Text variant="label14" flexShrink={1}>
                  {t('ovo_deposit.label.waiting_payment')}
                </Text>
                <Text variant="h3" style={{ fontVariant: ['tabular-nums'] }} testID="lbl-time-left">
                  {timerFormatWithHours(seconds)}
                </Text>
              </Box>
            )}
            <LabelValue
              label={t('deposit.confirmation.adminfee.title', { 'amount%': `${fee?.percentage ?? 0}%` })}
              value={`- ${formatRupiah(fee?.amount || 0)}`}
            />
            <Box borderTopWidth={1} borderColor="outline" my="s" />
            {total && (
              <LabelValue
                label={t('deposit.confirmation.adminfee.total')}
                value={formatRupiah(total)}
                isLabelBold
                isValueBold
              />
            )}
          </>
        )}
      </StyledScrollView>
      <Button
        variant={isExpired ? 'secondary' : 'primary'}
        containerProps={{ mx: 'm', my: 's' }}
        onPress={goHome}
        testID="btn-home"
      >
        {t('error.button.back_to_home')}
      </Button>
    </ScreenContainer>
  );
}
