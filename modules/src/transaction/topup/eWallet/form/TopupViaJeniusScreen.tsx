/*
 * Opens the shared deposit form with the e-wallet fixed; the route supplies only an optional logo.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { K_EWALLET_TYPE_JENIUS_PAY } from '../../channels/channels';
import { TopupForm } from './TopupForm';

export default function TopupViaJeniusScreen() {
  const { params } = useCommonProps<'TopupViaJeniusScreen'>().route;
  return <TopupForm type={K_EWALLET_TYPE_JENIUS_PAY} logoUrl={params?.logoUrl} />;
}
