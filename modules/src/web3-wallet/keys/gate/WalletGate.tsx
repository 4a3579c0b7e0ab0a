import { useAuthW3W } from 'modules/web3-wallet/core/public';
import { NewcomerPage } from 'modules/web3-wallet/parts/public';
import type { ReactNode } from 'react';
import { WithWayBack, withW3WOnboarding } from './withW3WOnboarding';

type Props = { children?: ReactNode; hasHeader?: boolean };

/** Around a page of the web3 wallet: whoever has none sees what they do first, and a link waits for them. */
export default withW3WOnboarding(function WalletGate({ children, hasHeader }: Props) {
  if (useAuthW3W().isW3WAuthenticated) return children;
  return (
    <WithWayBack hasHeader={hasHeader}>
      <NewcomerPage />
    </WithWayBack>
  );
});
