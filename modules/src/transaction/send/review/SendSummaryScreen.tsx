/*
 * Shows what a send will cost before it is made, and makes it once confirmed. The route's
 * parameters describe the send, the fee query prices it, and `figuresOf` turns that quote into the
 * figures on the page. The same figures go to `press`, so what is submitted is what was shown. A
 * send to an address offers the free-send switch, one to a username a greeting card. After success
 * the navigation is reset to a success page.
 */
import { useNavigation } from '@react-navigation/native';
import {
  formatRupiah,
  getNetworkLabel,
  useQueryBalanceWallet,
  useQueryMarketTickers,
  WalletLogo,
} from 'modules/coins/public';
import { K_KYC_RENEWAL_PERMISSION_SEND, useEKYCRenewal } from 'modules/identity/public';
import { ReceiveIDRTFeeBottomSheet } from 'modules/pro/shared/public';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useGroupQuery } from 'packages/network';
import { BottomSheetService, Box, Button, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { bn } from 'packages/utils/bn';
import { toSmallestUnits } from 'packages/utils/readAmount';
import { useState } from 'react';
import { useQueryWalletFee } from '../fees/queries';
import { SendLimitText } from '../fees/SendLimitText';
import { GreetingCardField } from '../greeting/GreetingCardField';
import { figuresOf } from './figures';
import { RecipientContactCard } from './RecipientContactCard';
import { SendFreeToggleField } from './SendFreeToggleField';
import { useSend } from './useSend';

/** What will be sent, to whom and at what price, before the customer says yes. */
export default function SendSummaryScreen() {
  const { navigationService, route, t } = useCommonProps<'SendSummaryScreen'>();
  const send = route.params;
  const { wallet, walletChild, address, memo, username, isSendMax = false, greetingCard } = send;
  const { currencySymbol, currencyGroup } = wallet;
  const { tokenSymbol: currency, decimal_point: decimals } = walletChild;
  // Starts with the choice made earlier in the flow and lives here from then on. It is part of the
  // fee query's arguments, so flipping the switch asks for a new quote.
  const [isFree, setIsFree] = useState(send.isUseStakingBenefitQuota ?? false);
  const { isRefresh, refetchAll } = useGroupQuery();
  useNavigationHeader({ navigation: useNavigation(), title: t('send.review.header') });

  // A send of everything asks with amount 0 and `useMax`, as its amount isn't known beforehand.
  // Otherwise the amount goes out in the token's smallest units: with 8 decimals, 0.5 becomes
  // 50,000,000.
  const quote = useQueryWalletFee({
    currency,
    toAddress: { address, currency, memo: memo || null, username },
    transferAmount: isSendMax ? 0 : toSmallestUnits(bn(send.amount ?? 0), decimals),
    useMax: isSendMax,
    isUseStakingBenefitQuota: isFree,
  });
  // Stays undefined until there is a quote, which disables the button. For a send of everything no
  // amount is passed in, which leaves the quote as its only source.
  const figures =
    quote.data && figuresOf(quote.data, { decimals, amount: isSendMax ? undefined : send.amount, isFree });
  const { data: { amount: balance } = {} } = useQueryBalanceWallet({ currencyGroup });
  // Locks the free send where the balance could not bear the fee as well. With a balance of 100, a
  // free total of 99.5 and a fee of 1, the sum of 100.5 is above 100 and locks it; a sum of
  // exactly 100 doesn't. While the balance or the figures are unknown nothing is locked, and a
  // send of everything is left out because its amount isn't fixed.
  const isForced =
    isFree && !isSendMax && balance !== undefined && Boolean(figures?.total.plus(figures.fee).gt(balance));

  // Rupiah needs no conversion into itself, so its ticker isn't requested. Without a ticker the
  // line under the amount stays empty.
  const { data: [ticker] = [] } = useQueryMarketTickers({ currencyGroup, enabled: currencyGroup !== 'IDR' });
  const me = useQueryDovraUsernameMe().data?.data.payload?.username;
  const { isPermissionGranted } = useEKYCRenewal();
  const { press, isBusy } = useSend(send);
  const write = (amount: { toFormat: () => string }) => `${currencySymbol} ${amount.toFormat()}`;

  const confirm = async () => {
    // Both conditions are checked before anything is submitted. The first also assures the
    // compiler that `figures` is there for the rest of the function.
    if (!figures || !isPermissionGranted(K_KYC_RENEWAL_PERMISSION_SEND)) return;
    // Only a send without an address is compared by username.
    if (!address && username === me) {
      return void SnackbarService.show({ description: t('send.snackbar.own_username') });
    }
    // The order of the spreads matters: `figures` comes after `send`, so the amount from the quote
    // replaces the one in the parameters, which may be missing when everything is sent.
    const outcome = await press({ ...send, ...figures, isFree });
    // After a refusal the quote is fetched again, so the customer sees current figures and can
    // confirm once more. Any other outcome short of `done` ends here, and the page stays as it is.
    if (outcome.is === 'refused') return void quote.refetch();
    if (outcome.is !== 'done') return;
    const transactionId = outcome.data.data.transaction_id;
    // A send that began in the web3 part returns there, with amount and symbol only. Both branches
    // reset the navigation, so that going back doesn't lead to the review of a send already made.
    if (send.shouldNavigateToWeb3AfterSuccess) {
      const toppedUp = { amount: figures.amount.toFormat(), symbol: currencySymbol };
      return void navigationService.resetWithWeb3Home('W3WSendSuccessScreen', toppedUp);
    }
    const sent = { greetingCard, transactionId, username, wallet, walletChild };
    void navigationService.resetWithHomeScreen('SendSuccessScreen', sent);
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        flex={1}
        contentContainerStyle={{ padding: 16 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Text color="inkTertiary" textAlign="center">
          {t('send.review.amount.label')}
        </Text>
        <Section of={{ ...quote, data: figures }}>
          {({ amount, fee, extraFees, total }) => (
            <>
              <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs" mt="xs">
                <WalletLogo wallet={wallet} width={24} height={24} />
                <DynamicFontSizeText text={write(amount)} variant="h1" flexShrink={1} accessibilityRole="header" />
              </Box>
              <Text variant="label14" color="inkTertiary" textAlign="center" mb="xl">
                {ticker ? `~ ${formatRupiah(amount.times(ticker.latestPrice))}` : ''}
              </Text>
              <RecipientContactCard {...send} currency={currency} />
              {memo ? <LabelValue label="Memo" value={memo} isValueBold /> : null}
              <LabelValue
                label={t('history.detail.label.network')}
                value={address ? getNetworkLabel(walletChild) : t('send.header.dovra')}
                isValueBold
              />
              {extraFees.map((extra) => (
                <LabelValue
                  key={extra.id}
                  label={
                    <Text
                      variant="label14"
                      color="productPrimary"
                      onPress={() =>
                        void BottomSheetService.show({
                          // Writes the percentage with a decimal comma, as is usual in Indonesia:
                          // "0.5" becomes "0,5". A string pattern replaces the first point only,
                          // which is enough for a decimal number.
                          renderContent: ({ close }) => (
                            <ReceiveIDRTFeeBottomSheet amount={extra.percentage.replace('.', ',')} close={close} />
                          ),
                        })
                      }
                    >
                      {`${extra.name} (${extra.percentage.replace('.', ',')}%)`}
                    </Text>
                  }
                  value={write(extra.amount)}
                />
              ))}
              <Fee amount={write(fee)} isNone={fee.isZero()} isFree={isFree} />
              <Box borderTopWidth={1} borderColor="outline" my="s" />
              <LabelValue label={t('send.review.total.label')} value={write(total)} isLabelBold isValueBold />
            </>
          )}
        </Section>
        {address ? (
          <SendFreeToggleField
            currency={currencyGroup}
            isFormLoading={quote.isFetching}
            isForcedToUseStakingBenefit={isForced}
            value={isFree}
            onToggle={setIsFree}
          />
        ) : (
          <GreetingCardField send={send} />
        )}
        <SendLimitText currency={currency} wallet={wallet} showPopupOnPress />
      </StyledScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        disabled={!figures}
        loading={isBusy || quote.isFetching}
        onPress={() => void confirm()}
        testID="btn-send"
      >
        {t('send.review.cta')}
      </Button>
    </ScreenContainer>
  );
}

/**
 * Has three forms. A fee of zero is written as free, a fee covered by a free send is struck
 * through with the word below it, and any other is shown as it is. `isNone` is tested first, so a
 * zero amount is never struck through, even with the switch on.
 */
function Fee({ amount, isNone, isFree }: { amount: string; isNone: boolean; isFree: boolean }) {
  const { t } = useCommonProps();
  const free = t('send.review.label.free');
  return (
    <LabelValue
      label={t('send.review.fee.label')}
      value={
        isNone ? (
          free
        ) : isFree ? (
          <Box alignItems="flex-end">
            <Text variant="label14" color="inkTertiary" style={{ textDecorationLine: 'line-through' }}>
              {amount}
            </Text>
            <Text variant="label14" fontFamily="Inter-SemiBold" color="inkSuccess">
              {free}
            </Text>
          </Box>
        ) : (
          amount
        )
      }
    />
  );
}
