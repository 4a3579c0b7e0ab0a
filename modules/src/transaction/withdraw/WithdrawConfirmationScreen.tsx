/*
 * Shows what a withdrawal costs and sends it once the customer confirms. The flow in the route
 * picks a retail or a Pro component, and each brings its own quote and its own way to send.
 * ConfirmationPage draws the quote and hands that same quote back to onConfirm, so the figures
 * sent are the figures shown. Only an outcome of 'done' leads on to the success page, with the id
 * from the answer.
 */
import { formatRupiah } from 'modules/coins/public';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useProvider } from 'modules/user/bank/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { type QueryState, useGroupQuery, useMoneyRequest } from 'packages/network';
import { randomUUID } from 'packages/platform/random';
import { Box, Button, Image, Text } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { type ReactNode, useState } from 'react';
import { DvqStakeBanner } from './DvqStakeBanner';
import { proWithdrawal, useProQuote } from './fromPro';
import { limitOf, ONE_TRANSFER } from './limits';
import { type Quote, useMutateWithdraw, useQueryWithdrawConfig, useQueryWithdrawFee } from './queries';
import { useOpenLimitHelp, useWithdrawHeader } from './useWithdrawHeader';
import { WithdrawFreeToggleField } from './WithdrawFreeToggleField';

/** What arrives, what it costs and where it goes, before the customer says yes. */
export default function WithdrawConfirmationScreen() {
  const { route } = useCommonProps<'WithdrawConfirmationScreen'>();
  // As on the amount page, each flow needs its own hooks, so the choice is made between components
  // and not inside one.
  return route.params.flow === 'pro' ? <FromPro /> : <FromRetail />;
}

function FromRetail() {
  const { navigationService, route } = useCommonProps<'WithdrawConfirmationScreen'>();
  const { amount, userBank } = route.params;
  // Kept here and not in the switch, because three things depend on it: the fee that is asked for,
  // the request that is sent and the way the fee is drawn.
  const [isFree, setIsFree] = useState(false);
  // The question includes isFree, so flipping the switch asks for the fee again under the new
  // choice.
  const quote = useQueryWithdrawFee({
    amount: Number(amount),
    isUseStakingBenefitQuota: isFree,
    userBankId: userBank.id,
  });
  const { press, isBusy } = useMutateWithdraw();

  // Takes all three amounts from the quote and none from the route, so the server gets the figures
  // that were on the page when the button was pressed.
  const confirm = async ({ received, fee, total }: Quote) => {
    const outcome = await press({
      amount: received.toFixed(),
      feeAmount: fee.toFixed(),
      totalAmount: total.toFixed(),
      isUseStakingBenefitQuota: isFree,
      userBankId: userBank.id,
      accountNumber: userBank.account_number,
    });
    // After a refusal the page stays open and the quote is fetched again, so that the next attempt
    // rests on a new fee. Any other outcome short of 'done' leaves the page as it is.
    if (outcome.is === 'refused') return void quote.refetch();
    if (outcome.is !== 'done') return;
    const transactionId = outcome.data.data.transaction_id;
    void navigationService.resetWithHomeScreen('WithdrawSuccessScreen', { transactionId });
  };
  // A quote that is being fetched also counts as busy. Without that, the button would look ready
  // while the fee for a flipped switch is still on its way.
  return (
    <ConfirmationPage quote={quote} isFree={isFree} isBusy={isBusy || quote.isFetching} onConfirm={confirm}>
      <WithdrawFreeToggleField value={isFree} onChange={setIsFree} />
      <DvqStakeBanner />
    </ConfirmationPage>
  );
}

function FromPro() {
  const { navigationService, route } = useCommonProps<'WithdrawConfirmationScreen'>();
  const { amount, userBank } = route.params;
  const quote = useProQuote(amount);
  const { press, isBusy } = useMoneyRequest(proWithdrawal);

  // The amount from the route is the whole sum that leaves the wallet, while received is that sum
  // less the fee. The key is drawn anew for each confirmation, so two separate withdrawals of the
  // same amount don't share one.
  const confirm = async ({ received }: Quote) => {
    const { account_number, fullname, bank_id } = userBank;
    const payout = { account_number, beneficiary_name: fullname, channel_title: bank_id };
    const outcome = await press({ ...payout, amount, received: received.toFixed(), idempotency_key: randomUUID() });
    if (outcome.is !== 'done') return;
    // The flow goes along because the success page leads Pro customers somewhere else. Retail
    // leaves it out, and that page treats a missing flow as retail.
    const params = { flow: 'pro', transactionId: outcome.data.data.withdrawal_id } as const;
    void navigationService.resetWithFeatureStack('MainStack', { screen: 'WithdrawSuccessScreen', params });
  };
  // Pro passes neither isFree nor children, so its fee is never struck through and no switch or
  // banner appears.
  return <ConfirmationPage quote={quote} isBusy={isBusy} onConfirm={confirm} />;
}

/**
 * What a flow must supply. The quote may still be loading or have failed; onConfirm is called only
 * with a quote that has data.
 */
type PageProps = {
  quote: QueryState<Quote>;
  isFree?: boolean;
  isBusy: boolean;
  onConfirm: (quote: Quote) => Promise<void>;
  /** What can make it cheaper. */
  children?: ReactNode;
};

/**
 * The button is disabled until there is a quote, and the press checks again, which also gives
 * onConfirm a value that can't be undefined. With isFree the fee stays visible but struck through,
 * next to the word for free, so the customer sees what was saved.
 */
function ConfirmationPage({ quote, isFree = false, isBusy, onConfirm, children }: PageProps) {
  const { route, t } = useCommonProps<'WithdrawConfirmationScreen'>();
  const { userBank } = route.params;
  const { isRefresh, refetchAll } = useGroupQuery();
  const provider = useProvider(userBank);
  // The provider's logo comes first and the one stored with the account is the fallback. With
  // neither, the row shows the name alone.
  const logo = provider?.logo ?? userBank.logo;
  useWithdrawHeader();
  return (
    <ScreenContainer safeAreaTop={false} testID="withdraw-confirmation-screen">
      <StyledScrollView
        flex={1}
        contentContainerStyle={{ padding: 16 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Text color="inkTertiary" textAlign="center">
          {t('withdraw.label.total_received')}
        </Text>
        <Section of={quote}>
          {({ received, fee, total }) => (
            <>
              <DynamicFontSizeText
                text={formatRupiah(received)}
                variant="h1"
                textAlign="center"
                accessibilityRole="header"
                mt="xs"
                mb="xl"
                testID="lbl-received"
              />
              <Limit amount={received} bankId={userBank.bank_id} />
              <LabelValue
                label={t('withdraw.label.transfer_to')}
                valueWidth={3}
                value={
                  <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xs">
                    {logo && <Image source={logo} width={20} height={20} borderRadius="xxs" />}
                    <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right" flexShrink={1}>
                      {provider?.name ?? userBank.bank_id}
                    </Text>
                  </Box>
                }
              />
              <LabelValue
                label={t('withdraw.confirmation.holder.label')}
                value={
                  <Box alignItems="flex-end">
                    <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right">
                      {userBank.fullname}
                    </Text>
                    <Text variant="label12" color="inkSecondary">
                      {userBank.account_number}
                    </Text>
                  </Box>
                }
              />
              <Box borderTopWidth={1} borderColor="outline" my="s" />
              <LabelValue label={t('withdraw.label.total_withdraw')} value={formatRupiah(total)} isValueBold />
              <LabelValue
                label={t('withdraw.label.transaction_fee')}
                value={
                  isFree ? (
                    <Box alignItems="flex-end">
                      <Text variant="label14" color="inkTertiary" style={{ textDecorationLine: 'line-through' }}>
                        {`- ${formatRupiah(fee)}`}
                      </Text>
                      <Text variant="label14" fontFamily="Inter-SemiBold" color="inkSuccess">
                        {t('send.review.label.free')}
                      </Text>
                    </Box>
                  ) : (
                    `- ${formatRupiah(fee)}`
                  )
                }
              />
            </>
          )}
        </Section>
        {children}
      </StyledScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        disabled={!quote.data}
        loading={isBusy}
        onPress={() => quote.data && void onConfirm(quote.data)}
        testID="btn-withdraw-now"
      >
        {t('withdraw.button.confirm')}
      </Button>
    </ScreenContainer>
  );
}

/** Says why a withdrawal will take longer. */
function Limit({ amount, bankId }: { amount: Decimal; bankId: string }) {
  const { t } = useCommonProps();
  const { data: day } = useQueryWithdrawConfig();
  const openHelp = useOpenLimitHelp();
  // The amount compared is what arrives, not the total. The daily figures are undefined until the
  // config has loaded, and limitOf has to cope with that.
  const limit = limitOf(amount, bankId, day);
  if (!limit) return null;
  // The non-null marks rely on limitOf answering 'day' only when it was given a day with a limit.
  // Whoever changes limitOf must keep to that, or this line throws.
  const most = limit === 'day' ? day!.limit! : ONE_TRANSFER;
  return (
    <Box bg="canvasStain" borderRadius="s" p="m" mb="m" gap="xxxs">
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {t('withdraw.limit.title')}
      </Text>
      <Text variant="label12">
        {t(limit === 'day' ? 'withdraw.limit_day.desc' : 'withdraw.limit_tx.desc', { amount: formatRupiah(most) })}
      </Text>
      <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary" onPress={openHelp}>
        {t('withdraw.limit.cta')}
      </Text>
    </Box>
  );
}
