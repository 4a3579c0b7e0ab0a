import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { TopupForm } from './TopupForm';

/** Opened without an e-wallet, there is nothing to ask for. */
export default function TopupViaEWalletScreen() {
  const { params } = useCommonProps<'TopupViaEWalletScreen'>().route;
  return params?.type ? <TopupForm type={params.type} logoUrl={params.logoUrl} /> : null;
}
