import { useAuth } from 'packages/auth';
import { BottomSheetService, Box, TouchableOpacity } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { BottomSheetAuthGuardContent } from '../guard/BottomSheetAuthGuardContent';
import { useVerifyEmailAddressPopup } from './VerifyEmailAddressModalProvider';

/** Keeps a control from guests and from customers whose e-mail is not verified, and shows them the way. */
export function VerifyEmailTouchableGuard({ children }: { children: ReactNode }) {
  const { user } = useAuth();
  const { show } = useVerifyEmailAddressPopup();
  if (user?.email_verified) return <Box>{children}</Box>;

  const explain = () => {
    if (user) show();
    else void BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetAuthGuardContent close={close} /> });
  };
  return (
    <TouchableOpacity onPress={explain} accessibilityRole="button">
      <Box pointerEvents="none">{children}</Box>
    </TouchableOpacity>
  );
}
