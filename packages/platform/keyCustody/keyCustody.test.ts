/*
 * Takes one customer's keys through their life against a running sandbox: made at the first login,
 * backed up, lost with the device's store, and recovered. The order matters, as each step builds
 * on what the service and the store hold by then.
 */
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { signIn } from '../../../tools/jest/signIn';
import { sandboxKeyCustody } from './sandboxKeyCustody';

/**
 * The kit wants base64 of exactly 32 bytes.
 */
const passphrase = btoa('k'.repeat(32));

test('keys are made once, and come to another device only with the passphrase of their backup', async () => {
  await signIn('tari@dovra.test', { kyc: { status: 'approved' } });
  const web3 = axios.create({
    baseURL: `${process.env.SANDBOX_URL}/retail/v3/web3wallet`,
    headers: { authorization: `Bearer ${useAuthBoundStore.getState().jwt.jwt}` },
  });
  const { data: session } = await web3.post('/auth');
  const token: string = session.data.web3wallet_user_session;
  web3.defaults.headers['x-web3wallet-auth'] = `Bearer ${token}`;
  // The middle part of the session's token holds the vendor's own token, which the kit logs in
  // with.
  const { vendor } = JSON.parse(atob(token.split('.')[1]!));

  const kit = sandboxKeyCustody(process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL!);
  await expect(kit.loginWeb3(vendor.token)).resolves.toEqual({ deviceState: 'NoOperationRequired' });
  expect((await web3.post('/wallets', { name: "Tari's wallet" })).data.data.status).toBe('PENDING');
  await kit.backupKeyset(passphrase);
  const { data: made } = await web3.get('/wallets/refresh');
  expect(made.data.wallets[0].addresses).toEqual([
    { chain_type: 'evm', address: expect.stringMatching(/^0x[\da-fA-F]{40}$/) },
    { chain_type: 'solana', address: expect.stringMatching(/^\w{32,44}$/) },
  ]);

  // An empty store makes this browser another device, while the service still knows the keys.
  localStorage.clear();
  await expect(kit.loginWeb3(vendor.token)).resolves.toEqual({ deviceState: 'RecoveryRequired' });
  // Also 32 bytes, so it passes the check of the length and fails only at decryption.
  await expect(kit.recoverKeyset(btoa('x'.repeat(32)))).rejects.toThrow();
  await kit.recoverKeyset(passphrase);
  await expect(kit.loginWeb3(vendor.token)).resolves.toEqual({ deviceState: 'NoOperationRequired' });

  const id = made.data.wallets[0].id;
  const { data: held } = await web3.get(`/wallets/${id}/tokens`);
  expect(
    held.data.tokens.map(({ symbol, balance }: { symbol: string; balance: string }) => `${symbol} ${balance}`),
  ).toEqual(['ETH 0', 'ETH 0', 'USDC 0', 'USDC 0', 'USDT 0', 'USDT 0', 'SOL 0', 'USDC 0']);
});
