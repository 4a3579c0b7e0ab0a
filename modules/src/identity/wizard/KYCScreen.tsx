import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuthBoundStore } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService, type RouteParams } from 'packages/navigation';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import { VERIFY_AGAIN } from '../reverification/verifyAgain';
import { VerificationGate } from '../VerificationGate';
import { Breadcrumb } from './Breadcrumb';
import { STEPS } from './steps/steps';
import type { KYCValues } from './types';
import { useSendRecord } from './useSendRecord';

/** The older verification, which an address or a reload begins at its first step. */
export default function KYCScreen() {
  const { params } = useCommonProps<'KYCScreen'>().route;
  if (params?.values) return <KYCStep {...params} values={params.values} />;
  return <VerificationGate>{(isAgain) => <KYCStep {...(isAgain ? VERIFY_AGAIN : { values: {} })} />}</VerificationGate>;
}

type Props = NonNullable<RouteParams['KYCScreen']> & { values: KYCValues };

/** One step. Each is a screen of its own, so that going back finds it as it was left. */
function KYCStep({ activeIdx, isReVerification = false, values }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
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
