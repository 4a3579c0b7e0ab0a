/*
 * Picks the checkout for this platform, an embedded page where the app can follow its navigation
 * and a separate tab elsewhere, and hands it the route's params with the way home.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { canFollowPages } from 'packages/platform/embeddedPage/LastingWebView';
import { useGoHome } from '../../outcome/useGoHome';
import { CheckoutPage } from './CheckoutPage';
import { CheckoutTab } from './CheckoutTab';

/** The page on which an e-wallet takes the payment. */
export default function TopupViaEWalletWebViewScreen() {
  const { params } = useCommonProps<'TopupViaEWalletWebViewScreen'>().route;
  const Checkout = canFollowPages ? CheckoutPage : CheckoutTab;
  return <Checkout {...params} goHome={useGoHome()} />;
}
