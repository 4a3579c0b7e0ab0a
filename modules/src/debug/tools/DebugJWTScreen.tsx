/*
 * Shows the session's current JWT and follows it when renewed.
 */
import { useAuthBoundStore } from 'packages/auth';
import { TokenScreen } from './TokenScreen';

export default function DebugJWTScreen() {
  return <TokenScreen name="JWT" token={useAuthBoundStore(({ jwt }) => jwt.jwt)} />;
}
