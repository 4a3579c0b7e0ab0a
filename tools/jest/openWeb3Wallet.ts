import { custodySession, openWallets, sendWeb3, web3Request } from 'modules/web3-wallet/core/public';
import { signIn } from './signIn';

/** Signs a customer in who has set up their web3 wallet; the exchange fills that of sari@dovra.test. */
export async function openWeb3Wallet(email: string): Promise<void> {
  await signIn(email, { kyc: { status: 'approved' } });
  await sendWeb3(() => web3Request({ url: '/v3/web3wallet/wallets', method: 'post', data: {}, answer: {} }));
  await custodySession.generateKeys();
  await custodySession.backupKeyset(btoa('a'.repeat(32)));
  await sendWeb3(() => web3Request({ url: '/v3/web3wallet/wallets/refresh', answer: {} }));
  openWallets(await custodySession.getWallets());
}
