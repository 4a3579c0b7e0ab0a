import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuthBoundStore } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { navigationService } from 'packages/navigation';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import { Breadcrumb } from './Breadcrumb';
import { STEPS } from './steps/steps';
import type { KYCValues } from './types';
import { useSendRecord } from './useSendRecord';

/** One step of the older verification. Each step is a screen of its own, so that going back finds it as it was left. */
export default function KYCScreen() {
  const { t, route } = useCommonProps<'KYCScreen'>();
  const navigation = useNavigation();
  const { activeIdx, isReVerification = false, values = {} } = route.params ?? {};
  // Proving the phone number on the way must not move the step that asks for it.
  const [index] = useState(() => activeIdx ?? (useAuthBoundStore.getState().auth.hasRegisterPhoneNumber ? 1 : 0));
  const { send, isPending } = useSendRecord(isReVerification);
  useNavigationHeader({ navigation, title: t('kyc.header.verification') });

  const handleSubmit = (own: KYCValues) => {
    // The second press of a double one finds the next step open.
    if (!navigation.isFocused()) return;
    const collected = { ...values, ...own };
    if (index + 1 === STEPS.length) void send(collected);
    else void navigationService.pushEach('KYCScreen', { activeIdx: index + 1, isReVerification, values: collected });
  };

  const { Step } = STEPS[index]!;
  return (
    <ScreenContainer safeAreaTop={false} testID="kyc_screen">
      <Box bg="productPrimary" p="m">
        <Breadcrumb activeIdx={index} data={STEPS.map(({ title }) => ({ title: t(title) }))} />
      </Box>
      <Step
        isReVerification={isReVerification}
        values={values}
        onSubmit={handleSubmit}
        isKYCSubmitLoading={isPending}
      />
    </ScreenContainer>
  );
}
