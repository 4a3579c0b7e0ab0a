import { activeEnvironmentConfig } from 'packages/config';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { randomUUID } from 'packages/platform/random';
import { steadyNow } from 'packages/utils/steadyNow';
import { useWebsocketLoggerStore } from '../log/useWebsocketLoggerStore';
import { computeSignature } from '../logic/computeSignature';
import { useProStore } from '../stores/useProStore';
import { standingLine } from './standingLine';

/** Whoever hears nothing for that long has lost the line, even if nobody says so. */
const SILENCE_MS = 60_000;

export type ChannelMessage<Data = unknown> = {
  channel: string;
  data: Data;
  /** The exchange's clock, in milliseconds. */
  timestamp: number;
};
type Listener = (message: ChannelMessage) => void;

/** A message of the exchange: news of a channel, or one of the two that keep the line going. */
type Frame = Partial<ChannelMessage> & { method?: string; message?: string; request_id?: string };

const readers = new Map<string, Set<Listener>>();
let socket: WebSocket | undefined;

const now = () => useProStore.getState().timestamp.getAdjustedTimestamp();

function send(fields: object): void {
  if (socket?.readyState === WebSocket.OPEN) socket.send(JSON.stringify({ request_id: randomUUID(), ...fields }));
}
const sendChannels = (method: 'subscribe' | 'unsubscribe', channels: string[]) =>
  channels.length > 0 && send({ method, params: { channels }, timestamp: now() });

/** Asks for the customer's own channels. The answer shows in `isWsAuthorized`. */
function logIn(): void {
  const { credentials, isLoggedInPro } = useProStore.getState().auth;
  if (!credentials || !isLoggedInPro) return;
  const { apiKey, secret: apiSecret } = credentials;
  const [method, requestId, timestamp] = ['public/auth', randomUUID(), now()];
  const signature = computeSignature({ apiKey, apiSecret, method, params: {}, requestId, timestamp });
  errorMonitor.addBreadcrumb({ category: 'pro_ws', level: 'info', message: 'Pro WS p/a' });
  send({ api_key: apiKey, method, request_id: requestId, signature, timestamp });
}

function take({ method, message, request_id, timestamp = 0, channel, data }: Frame): void {
  const { auth, timestamp: clock } = useProStore.getState();
  if (method === 'heartbeat-request') {
    clock.setServerTimestamp(timestamp);
    send({ method: 'heartbeat-response', request_id, timestamp: now() });
    // The log-in may have been refused because this device's clock was wrong: now it is set.
    if (!auth.isWsAuthorized) logIn();
  } else if (method === 'public/auth') {
    auth.setSpotWsAuthorization(message?.toLowerCase() === 'success');
  } else if (channel !== undefined) {
    const baseUrl = activeEnvironmentConfig.PRO_WEBSOCKET_BASE_URL;
    useWebsocketLoggerStore.getState().addLog({ baseUrl, channel, data, source: 'PRO', timestamp });
    for (const tell of [...(readers.get(channel) ?? [])]) tell({ channel, data, timestamp });
  }
}

/** No odd message and no reader may keep the others from theirs. */
function receive(text: string): void {
  try {
    take(JSON.parse(text) as Frame);
  } catch (error) {
    errorMonitor.captureException(error);
  }
}

const line = standingLine(({ onOpen, onEnd }) => {
  const own = new WebSocket(activeEnvironmentConfig.PRO_WEBSOCKET_BASE_URL);
  let heardAt = steadyNow();
  let hasEnded = false;
  const silence = setInterval(() => steadyNow() - heardAt > SILENCE_MS && onEnd(), SILENCE_MS / 4);
  own.onopen = () => {
    // Android can't close a connection that isn't open yet.
    if (hasEnded) return own.close();
    socket = own;
    onOpen();
    logIn();
    sendChannels('subscribe', [...readers.keys()]);
  };
  own.onmessage = ({ data }) => {
    heardAt = steadyNow();
    if (socket === own) receive(String(data));
  };
  own.onclose = onEnd;
  return () => {
    hasEnded = true;
    clearInterval(silence);
    if (socket === own) {
      socket = undefined;
      useProStore.getState().auth.setSpotWsAuthorization(false);
    }
    own.close();
  };
});

// The connection was logged in as the customer before: another one needs a new connection.
useProStore.subscribe(
  ({ auth }) => auth.credentials,
  (_, before) => (before ? line.renew() : logIn()),
);

/**
 * What the exchange tells everybody of spot and futures, and customers of their spot wallet. One connection carries it all,
 * and is open while anybody uses it.
 */
export const spotStream = {
  use: line.use,
  useIsDown: line.useIsDown,
  useIsStale: line.useIsStale,
  retry: line.renew,
  /** Reads a channel until the returned function is called. Many may read the same one. */
  read: (channel: string, listener: Listener): (() => void) => {
    const own = readers.get(channel) ?? new Set();
    if (!own.size) {
      readers.set(channel, own);
      sendChannels('subscribe', [channel]);
    }
    own.add(listener);
    return () => {
      if (!own.delete(listener) || own.size) return;
      readers.delete(channel);
      sendChannels('unsubscribe', [channel]);
    };
  },
};
