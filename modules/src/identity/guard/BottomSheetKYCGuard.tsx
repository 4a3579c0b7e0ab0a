import { useKYC } from 'packages/auth';
import { ProductType } from 'packages/config/constants';
import { KYCVerifyAccount } from './KYCVerifyAccount';
import { ProKYCVerifyDenied, ProKYCVerifyID, ProKYCVerifyInProgress } from './ProKYCSheets';

type Props = {
  /** The customer wants to set up the authenticator. */
  isSecuritySetup?: boolean;
  onClose: () => void;
  product?: ProductType;
};

/** What is missing until a customer's identity is verified; for everybody whose status is not "approved". */
export function BottomSheetKYCGuard({ isSecuritySetup = false, onClose, product = ProductType.RETAIL }: Props) {
  const { status, statusReason } = useKYC();
  if (!status && isSecuritySetup) return <KYCVerifyAccount close={onClose} />;
  if (!status) return <ProKYCVerifyID close={onClose} product={product} />;
  if (status === 'pending') return <ProKYCVerifyInProgress close={onClose} />;
  return <ProKYCVerifyDenied close={onClose} reason={statusReason} />;
}
