import { useRoute } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { LoadingBubble } from 'packages/components/loaders';
import { navigationService } from 'packages/navigation';
import type { RouteParams } from 'packages/navigation/routes';
import { useEffect } from 'react';

/** Sorts the links of our mails by what they are for. */
export default function AuthHandlerScreen() {
  const { mode, oobCode } = (useRoute().params ?? {}) as NonNullable<RouteParams['AuthHandlerScreen']>;

  useEffect(() => {
    if (mode === 'resetPassword') void navigationService.replace('ForgetChangePasswordScreen', { oobCode });
    else if (mode === 'verifyEmail') void navigationService.replace('VerifyEmailAddressScreen', { oobCode });
    // A link that lost its end on the way: the page would wait for ever.
    else if (!mode) void navigationService.replace('Default404Screen');
  }, [mode, oobCode]);

  return (
    <ScreenContainer alignItems="center" justifyContent="center">
      <LoadingBubble />
    </ScreenContainer>
  );
}
