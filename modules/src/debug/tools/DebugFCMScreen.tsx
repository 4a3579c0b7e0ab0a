/*
 * Shows the device's push token, which a press copies.
 */
import { useToken } from 'packages/push';
import { TokenScreen } from './TokenScreen';

export default function DebugFCMScreen() {
  return <TokenScreen name="FCM Token" token={useToken().token} />;
}
