import { useAuthW3W } from 'modules/web3-wallet/core/public';
import { Newcomer } from 'modules/web3-wallet/parts/public';
import { W3WHomeHeader } from './W3WHomeHeader';

/** The wallet, or what its owner-to-be does next. Whoever has one sees it, even while their identity is looked at again. */
export const StateHeader = () => (useAuthW3W().isW3WAuthenticated ? <W3WHomeHeader /> : <Newcomer />);
