/*
 * Takes a voucher code, sends it, and shows either a sheet with the reward or the reason for the
 * refusal. The code and the last refusal are the state that steers the screen: editing the code
 * clears the refusal, and so does a new try. A refusal for too many tries also takes the redeem
 * button away until the code is edited.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useAuth } from 'packages/auth';
import { KeyboardAvoidingView, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import type { RouteParams } from 'packages/navigation';
import { NavigationService } from 'packages/navigation/checkedNavigationService';
import { type ApiError, explain } from 'packages/network';
import { BottomSheetService, Box, Button, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useLanguage } from '../campaigns/useLanguage';
import { Refusal } from './Refusal';
import { rewardOf } from './rewardText';
import { type RedeemedVoucher, useMutateCouponRedeem } from './useMutateCouponRedeem';
import { VoucherCodeField } from './VoucherCodeField';
import { VoucherSuccessRedeemedBottomSheet } from './VoucherSuccessRedeemedBottomSheet';

export const K_TOO_MANY_ATTEMPT_ERROR_CODE = '1200-1001';

/**
 * False while there is no refusal, and also for a refusal that came without a response or a code.
 */
const isTooManyTries = (refusal: ApiError | undefined) =>
  refusal?.response?.data?.error?.code === K_TOO_MANY_ATTEMPT_ERROR_CODE;

/** Takes a voucher's code, and says what it has brought or why it has brought nothing. */
export default function RedeemVoucherCodeScreen() {
  const { t } = useTranslation();
  const language = useLanguage();
  const { isLoggedIn } = useAuth();
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'RedeemVoucherCodeScreen'>>>();
  const { press, isBusy } = useMutateCouponRedeem();
  // A code in the route fills the field at the start, and the button can be pressed straight away.
  const [code, setCode] = useState(params?.code ?? '');
  const [refusal, setRefusal] = useState<ApiError>();
  const navigation = useNavigation();
  useNavigationHeader({ navigation });

  // The keyboard goes first, so that it does not cover the sheet. The title is header_en or
  // header_id, by the customer's language.
  const congratulate = (voucher: RedeemedVoucher) => {
    Keyboard.dismiss();
    BottomSheetService.show({
      renderContent: ({ close }) => (
        <VoucherSuccessRedeemedBottomSheet {...rewardOf(voucher)} close={close} title={voucher[`header_${language}`]} />
      ),
    });
  };
  const redeem = async () => {
    // A link brings guests here too.
    if (!isLoggedIn) return NavigationService.navigate('LoginScreen');
    // The old reason must not stand below the field while a new answer is awaited.
    setRefusal(undefined);
    const outcome = await press(code);
    // A success may come without data; the empty object then leads to the general words about a
    // reward.
    if (outcome.is === 'done') congratulate(outcome.data?.data ?? {});
    // Outcomes other than a refusal leave no message here.
    if (outcome.is !== 'refused') return;
    setRefusal(outcome.error);
    if (isTooManyTries(outcome.error))
      SnackbarService.show({ type: 'danger', description: explain(outcome.error) ?? '' });
  };
  // Spaces and line breaks inside a pasted code go as well: " dovra 25" becomes "DOVRA25". The
  // field shows this cleaned text, as its value is the state.
  const type = (text: string) => {
    setCode(text.replace(/\s/g, '').toUpperCase());
    setRefusal(undefined);
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAvoidingView flex={1} px="m" pb="m">
        <Text variant="h1" accessibilityRole="header" mt="m" mb="xl">
          {t('reward.voucher.label.title')}
        </Text>
        <VoucherCodeField code={code} isWrong={refusal !== undefined} isBusy={isBusy} onChange={type} />
        {refusal && <Refusal of={refusal} />}
        <Box flex={1} minHeight={24} />
        {!isTooManyTries(refusal) && (
          <Button disabled={!code} loading={isBusy} onPress={() => void redeem()} testID="btn-redeem">
            {t('reward.voucher.cta')}
          </Button>
        )}
      </KeyboardAvoidingView>
    </ScreenContainer>
  );
}
