import type { Centrifuge } from 'centrifuge';
import { activeEnvironmentConfig } from 'packages/config';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { randomUUID } from 'packages/platform/random';
import { useWebsocketLoggerStore } from '../log/useWebsocketLoggerStore';
import { computeSignaturePerps } from '../logic/computeSignature';
import { usePerpsStore } from '../stores/usePerpsStore';
import { useProStore } from '../stores/useProStore';
import type { ChannelMessage } from './spotStream';
import { standingLine } from './standingLine';

type Listener = (message: ChannelMessage) => void;
type Login = { message?: string; data?: { private_id?: string } };

/** Why the kit begins to connect: because it was told to. */
const CONNECT_CALLED = 0;

/** The connection that the customer is logged in to. */
let client: Centrifuge | undefined;

const note = (message: string) => errorMonitor.addBreadcrumb({ category: 'pro_ws', level: 'info', message });

/** Opens the customer's own channels, and tells whether the exchange agreed. */
async function logIn(connection: Centrifuge): Promise<boolean> {
  const { keyId, privateKey } = usePerpsStore.getState().auth;
  const timestamp = useProStore.getState().timestamp.getAdjustedTimestamp();
  const params = JSON.stringify({ method: 'private/auth', request_id: randomUUID(), timestamp });
  note('Pro Perps WS p/a');
  const signature = computeSignaturePerps(params, privateKey ?? '');
  const { message, data }: Login = (await connection.rpc('private/auth', { key_id: keyId, params, signature })).data;
  const { auth } = usePerpsStore.getState();
  if (message?.toLowerCase() !== 'ok' || !data?.private_id) return false;
  client = connection;
  auth.setPrivateId(data.private_id);
  auth.setPerpsWsAuthorization(true);
  return true;
}

const line = standingLine(({ onOpen, onEnd }) => {
  let isClosed = false;
  let own: Centrifuge | undefined;
  const start = async () => {
    const { Centrifuge } = await import('centrifuge');
    if (isClosed) return;
    own = new Centrifuge(activeEnvironmentConfig.PRO_PERPS_WEBSOCKET_BASE_URL);
    own.on('connected', () => {
      note('Pro Perps WS connected');
      onOpen();
      logIn(own!).then((isIn) => isIn || onEnd(), onEnd);
    });
    // The kit would open it again by itself, and ask for the channels before anybody is logged in.
    own.on('connecting', ({ code }) => code !== CONNECT_CALLED && onEnd());
    own.on('error', onEnd);
    own.on('disconnected', onEnd);
    own.connect();
  };
  start().catch(onEnd);
  return () => {
    isClosed = true;
    own?.disconnect();
    if (!client || client !== own) return;
    client = undefined;
    note('Pro Perps WS disconnected');
    const { auth } = usePerpsStore.getState();
    auth.setPerpsWsAuthorization(false);
    auth.setPrivateId(null);
  };
});
usePerpsStore.subscribe(({ auth }) => [auth.keyId, auth.privateKey], line.renew);

/** What the exchange tells customers of their futures wallet. It is open while anybody uses it. */
export const futuresStream = {
  use: line.use,
  /** Reads one of the customer's own channels until the returned function is called. Many may read the same one. */
  read: (channel: string, listener: Listener): (() => void) => {
    const connection = client;
    if (!connection) return () => {};
    const subscription = connection.getSubscription(channel) ?? connection.newSubscription(channel);
    const tell = (publication: { data: Partial<ChannelMessage> }) => {
      // The kit ends the whole connection when a listener throws.
      try {
        const { data, timestamp = 0 } = publication.data;
        const baseUrl = activeEnvironmentConfig.PRO_PERPS_WEBSOCKET_BASE_URL;
        useWebsocketLoggerStore.getState().addLog({ baseUrl, channel, data, source: 'PERPS', timestamp });
        listener({ channel, data, timestamp });
      } catch (error) {
        errorMonitor.captureException(error);
      }
    };
    subscription.on('publication', tell);
    subscription.subscribe();
    return () => {
      subscription.off('publication', tell);
      if (subscription.listeners('publication').length) return;
      connection.removeSubscription(subscription);
    };
  },
};
