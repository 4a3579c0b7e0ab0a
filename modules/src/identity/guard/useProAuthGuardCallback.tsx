import { useAuth, useKYC } from 'packages/auth';
import { ProductType } from 'packages/config/constants';
import { navigationService } from 'packages/navigation';
import { BottomSheetService } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { BottomSheetAuthGuardContent } from './BottomSheetAuthGuardContent';

export type ProGuardOptions = {
  /** Runs before any check: it closes the drawer or sheet that was pressed. */
  preCallback?: () => void;
  withKYCGuard?: boolean;
  withSigninGuard?: boolean;
  /** What the customer is to verify their identity for. */
  product?: ProductType;
};

const show = (content: (close: () => void) => ReactNode) =>
  void BottomSheetService.show({ renderContent: ({ close }) => content(close) });

/** Makes a press handler that lets verified customers through, and shows all others their next step in a sheet. */
export function useProAuthGuardCallback(
  action?: () => void,
  { preCallback, withKYCGuard = true, withSigninGuard = true, product = ProductType.PRO }: ProGuardOptions = {},
) {
  const { isLoggedIn, user } = useAuth();
  const { ask } = useKYC();

  const check = async () => {
    preCallback?.();
    if (!isLoggedIn && withSigninGuard) return show((close) => <BottomSheetAuthGuardContent close={close} />);
    if (!withKYCGuard) return action?.();

    const sheets = () => import('./ProKYCSheets');
    if (!user?.email_verified) {
      const { KYCEmailVerificationBottomSheet } = await import('./KYCEmailVerificationBottomSheet');
      return show((close) => <KYCEmailVerificationBottomSheet onClose={close} onRedirect={close} />);
    }
    const pressedOn = navigationService.currentRoute()?.key;
    const identity = await ask({ isQuiet: true });
    // Whoever has gone on meanwhile is not called back.
    if (!identity || navigationService.currentRoute()?.key !== pressedOn) return;
    if (!identity.kyc_data) {
      const { ProKYCVerifyID } = await sheets();
      return show((close) => <ProKYCVerifyID close={close} product={product} />);
    }
    if (identity.status === 'pending') {
      const { ProKYCVerifyInProgress } = await sheets();
      return show((close) => <ProKYCVerifyInProgress close={close} />);
    }
    if (identity.status === 'rejected') {
      const { ProKYCVerifyDenied } = await sheets();
      return show((close) => <ProKYCVerifyDenied close={close} reason={identity.reason} />);
    }
    action?.();
  };
  return () => void check();
}
