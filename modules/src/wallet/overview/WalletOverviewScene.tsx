import { WalletOverviewLoadingState } from './WalletOverviewLoadingState';

type Props = {
  /** The upper part is black in both themes, as everywhere in Pro. */
  forceDark?: boolean;
  /** Where it is shown, for statistics. */
  productSource?: 'Pro' | 'Retail';
};

/** Everything that the customer holds across all wallets of the exchange. */
export function WalletOverviewScene(_: Props) {
  return <WalletOverviewLoadingState />;
}
