/*
 * Shows the amount brought by the route and claims it on a press. The amount is parsed once, and
 * the parsed value serves the display, the button's state and the request. When the claim is done,
 * the customer goes on to the screen that follows the transaction; with another outcome this
 * screen stays.
 */
import { useNavigation } from '@react-navigation/native';
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { generateRupiahAmountText } from '../commission';
import { useMutateReferralV2Claim } from './useMutateReferralV2Claim';

/** A last look at the commission before it goes to the rupiah wallet. */
export default function ReferralCommissionClaimScreen() {
  const { navigationService, route, t } = useCommonProps<'ReferralCommissionClaimScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('referral_v2.claim_confirmation.title') });
  const { press, isBusy } = useMutateReferralV2Claim();
  // Links bring any text.
  const amount = readDecimalText(route.params.amount);

  // Repeats the check for an unreadable amount that also disables the button, which lets the
  // compiler treat amount as present below. Without a digit count, toFixed writes plain digits,
  // never an exponent, and keeps the fraction.
  const claim = async () => {
    if (!amount) return;
    const outcome = await press(amount.toFixed());
    // The payload is read only after this check, because just a finished claim is sure to carry a
    // transaction id.
    if (outcome.is !== 'done') return;
    const { transaction_id: transactionId } = outcome.data.payload;
    void navigationService.resetWithHomeScreen('ReferralCommissionClaimProcessedScreen', { transactionId });
  };

  // An unreadable amount shows a dash. The button's check also catches it: gt is then not called,
  // and the negated undefined is true, so the button is disabled. An amount of 0 or below is
  // disabled too, while 0.5 can be claimed. The busy flag blocks a second press during the
  // request.
  return (
    <ScreenContainer safeAreaTop={false} px="m" pb="m" testID="referral_commission_claim">
      <Box flex={1} pt="xl">
        <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs" mb="xl">
          <WalletLogoByCurrencyGroup currencyGroup="IDR" width={24} height={24} />
          <Text variant="h1">{amount ? generateRupiahAmountText(amount) : '-'}</Text>
        </Box>
        <LabelValue
          label={t('referral_v4.claim_destination.label')}
          value={t('referral_v2.claim_confirmation.wallet_rupiah')}
          isValueBold
        />
      </Box>
      <Button
        onPress={() => void claim()}
        disabled={!amount?.gt(0) || isBusy}
        loading={isBusy}
        testID="btn-commission-claim-primary"
      >
        {t('referral_v2.claim_confirmation.cta')}
      </Button>
    </ScreenContainer>
  );
}
