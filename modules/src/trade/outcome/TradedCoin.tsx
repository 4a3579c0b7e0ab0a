import { type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { Ripple } from 'packages/components/loaders';

/** What a trade was about, in the middle of its outcome. */
export const TradedCoin = ({ coin }: { coin: SupportedCurrency }) => (
  <Ripple color="staticLight">
    <WalletLogo wallet={coin} width={55} height={55} />
  </Ripple>
);
