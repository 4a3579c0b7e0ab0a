import axios from 'axios';
import { useAuthBoundStore } from '../../packages/auth/useAuthBoundStore.ts';

const exchange = process.env.SANDBOX_URL;

/** Opens an account at the exchange, with whatever it shall hold, and signs its customer in to the app. */
export async function signIn(email: string, fields: object = {}): Promise<void> {
  const payload = { email, password: 'secret' };
  await axios.post(`${exchange}/sandbox/accounts`, { ...payload, ...fields });
  const { headers } = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload });
  const { auth, jwt } = useAuthBoundStore.getState();
  jwt.setJwt(headers.authorization.replace('Bearer ', ''));
  auth.setUser({ id: email, user_id: email, email, email_verified: true });
}
