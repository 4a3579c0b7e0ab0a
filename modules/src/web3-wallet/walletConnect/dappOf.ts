/*
 * Turns whoever asks over WalletConnect into a `Dapp`, its host read from `origin`, not `url`.
 */
import { type Dapp, hostOf } from 'modules/web3-wallet/dapps/public';
import type { Asker } from 'packages/platform/walletConnect';

export const dappOf = ({ name, icon, url, origin, trust }: Asker): Dapp => ({
  name,
  icon,
  url,
  host: hostOf(origin),
  trust,
});
