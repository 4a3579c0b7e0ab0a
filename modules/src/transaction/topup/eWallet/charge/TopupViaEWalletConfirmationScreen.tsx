/*
 * Shows the fee and the total of a deposit and, once confirmed, starts the payment. QRIS fetches
 * its code and goes straight to the code's page. Other types create a charge, whose invoice id
 * goes into state and mounts the invoice check; that check then reports the next step, a failure
 * or the payment. A step leads to a refusal popup, a web page or an instruction page, a failure
 * ends the waiting, and a payment leads home. The amount, type and identifier come from the route
 * and aren't changed here.
 */
import { useNavigation } from '@react-navigation/native';
import { formatRupiah } from 'modules/coins/public';
import { useQueryDefaultReceiveWallet } from 'modules/pro/shared/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Figure } from 'modules/shared/states/Figure';
import { ScreenContainer } from 'packages/components';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { explain, tellFailure } from 'packages/network';
import { Box, Button, Image, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { getNameByEWalletType, K_EWALLET_TYPE_JENIUS_PAY, K_EWALLET_TYPE_QRIS } from '../../channels/channels';
import { SecureBadge } from '../../channels/SecureBadge';
import { useGoHome } from '../../outcome/useGoHome';
import { useQueryQrisDeposit } from '../../qris/useQueryQrisDeposit';
import { useDepositHeader } from '../../useDepositHeader';
import type { EWalletInvoice } from '../api';
import { useQueryTopupEWalletCalculate } from '../queries';
import { useJeniusCashtag } from '../useJeniusCashtag';
import type { NextStep } from './nextStep';
import { showRefusal } from './popups';
import { TopupViaEWalletInvoiceCheck } from './TopupViaEWalletInvoiceCheck';
import { useMutateTopupEWalletCharge } from './useMutateTopupEWalletCharge';

/** What a deposit costs and brings, before the e-wallet is asked for the money. */
export default function TopupViaEWalletConfirmationScreen() {
  const { navigationService, route, t } = useCommonProps<'TopupViaEWalletConfirmationScreen'>();
  const { amount, identifier, logoUrl, type } = route.params;
  const navigation = useNavigation();
  // Undefined for a type that the map of names doesn't hold.
  const name = getNameByEWalletType(type);
  const isQris = type === K_EWALLET_TYPE_QRIS;
  // The confirm button stays disabled until this has data, so no charge is made before fee and
  // total are on the page.
  const calculation = useQueryTopupEWalletCalculate({ amount, type });
  // Only shown to the customer: the charge carries no wallet.
  const wallet = useQueryDefaultReceiveWallet();
  // Disabled, so that opening this page doesn't create or fetch a code; it runs only through the
  // refetch in showCode.
  const qris = useQueryQrisDeposit({ amount, enabled: false });
  const charge = useMutateTopupEWalletCharge();
  const { saveCashtag } = useJeniusCashtag();
  const goHome = useGoHome({ isRetail: true });
  /** The charge whose payment the customer waits for. */
  const [invoiceId, setInvoiceId] = useState<string>();
  useLoadingPopup(charge.isBusy);
  useDepositHeader();

  const showCode = async () => {
    // A refetch resolves with the error instead of throwing it, hence the check of isError below.
    // With cancelRefetch off, a second press joins a request that is still running and doesn't
    // start another.
    const { isError, error } = await qris.refetch({ cancelRefetch: false });
    // Who has gone back meanwhile wants another amount.
    if (!navigation.isFocused()) return;
    // By itself a query tells only its first failure.
    if (isError) tellFailure(error, explain(error) ?? t('snackbar.502'));
    else void navigationService.navigate('TopupDetailQrisScreen', { amount, bankId: type });
  };
  const confirm = async () => {
    // QRIS leaves here, before the charge, and so never gets an invoice id or an invoice check on
    // this page.
    if (isQris) return showCode();
    const outcome = await charge.press({ amount, identifier, type });
    // Storing the id mounts the invoice check below. The id is also its key, so a later charge
    // gets a fresh check with no state from the one before.
    if (outcome.is === 'done') return setInvoiceId(outcome.data.data.invoice_id);
    // From here on only a refused Jenius Pay charge counts; other outcomes, and refusals of other
    // types, open no popup from this page.
    if (outcome.is !== 'refused' || type !== K_EWALLET_TYPE_JENIUS_PAY) return;
    // The answer is recognised by its exact text. With any other wording, or with no message at
    // all, the refusal counts as 'other'.
    const isUnknown = outcome.error.response?.data?.message === 'Invalid cashtag';
    // The function is handed over, not called: going back is left to the popup.
    showRefusal(type, isUnknown ? 'account' : 'other', navigation.goBack);
  };

  // Clearing the id unmounts the invoice check. As this is also what a failed check calls, the
  // customer stays on this page and can confirm again.
  const stopWaiting = () => setInvoiceId(undefined);
  // Takes the steps that the invoice check reports, with the invoice they came from. The type
  // shuts out 'app' steps, so the check can't pass one on to here.
  const goOn = (step: Exclude<NextStep, { is: 'app' }>, invoice: EWalletInvoice) => {
    // Comes before every branch, so that the check is gone whichever way the step leads and
    // doesn't go on beneath the next page.
    stopWaiting();
    if (step.is === 'refused') return showRefusal(type, step.why, navigation.goBack);
    if (step.is === 'page') return void navigationService.navigate('TopupViaEWalletWebViewScreen', { link: step.link });
    // The amount is the one the customer entered, not the invoice's total; the instruction pages
    // find the total in the result.
    const payment = { amount, logoUrl, result: invoice };
    // Whatever isn't OVO falls through to the Jenius Pay page, so a further type with instructions
    // needs a branch of its own before that.
    if (step.type === 'ovo') return void navigationService.navigate('TopupViaOVOInstructionScreen', payment);
    // Kept only now that an invoice has come with instructions, and as the invoice names it, not
    // as it was typed. A cashtag that was refused when charging doesn't reach this line.
    saveCashtag(invoice.identifier ?? '');
    void navigationService.navigate('TopupInstructionJeniusPayScreen', payment);
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text color="inkTertiary" textAlign="center">
          {t('deposit.confirmation.title')}
        </Text>
        <Text variant="h1" textAlign="center" accessibilityRole="header" mt="xs" mb="xl">
          {formatRupiah(amount)}
        </Text>
        {identifier ? <LabelValue label={t('deposit.input.jenius_cashtag')} value={identifier} isValueBold /> : null}
        <LabelValue
          label={t('pro.deposit.v2.receiving_wallet.label')}
          value={
            <Figure of={wallet} variant="label14" textAlign="right">
              {() => t(wallet.isPro ? 'pro.receive.pro_spot.label' : 'pro.receive.dovra.label')}
            </Figure>
          }
        />
        <LabelValue
          label={t('history.detail.label.deposit_method')}
          value={
            <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xs">
              {logoUrl ? <Image source={{ uri: logoUrl }} width={20} height={20} resizeMode="contain" /> : null}
              <Text variant="label14">{name}</Text>
            </Box>
          }
        />
        <LabelValue
          label={
            <>
              <Text variant="label14">
                {calculation.data
                  ? t('deposit.confirmation.adminfee.title', { 'amount%': calculation.data.percentage })
                  : t('deposit.confirmation.adminfee.unknown')}
              </Text>
              <Text variant="label12" color="inkTertiary">
                {t('deposit.confirmation.adminfee.label', { payment_service: name })}
              </Text>
            </>
          }
          value={
            <Figure of={calculation} variant="label14" textAlign="right">
              {({ fee }) => `- ${formatRupiah(fee)}`}
            </Figure>
          }
        />
        <Box borderTopWidth={1} borderColor="outline" my="s" />
        <LabelValue
          label={t('deposit.confirmation.adminfee.total')}
          isLabelBold
          value={
            <Figure of={calculation} variant="label14" fontFamily="Inter-SemiBold" textAlign="right">
              {({ total }) => formatRupiah(total)}
            </Figure>
          }
        />
      </StyledScrollView>
      <Box px="m">
        <SecureBadge />
      </Box>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        // Nobody says yes to figures that aren't there.
        disabled={!calculation.data}
        loading={charge.isBusy || qris.isFetching}
        onPress={() => void confirm()}
        testID="btn-deposit-now-confirm"
      >
        {t('deposit.confirmation.cta')}
      </Button>
      {invoiceId !== undefined && (
        <TopupViaEWalletInvoiceCheck
          key={invoiceId}
          invoiceId={invoiceId}
          type={type}
          onStep={goOn}
          onFailed={stopWaiting}
          onPaid={goHome}
        />
      )}
    </ScreenContainer>
  );
}
