import { AuthActions } from 'packages/auth';
import { activeEnvironmentConfig } from 'packages/config';
import { instance } from 'packages/network/outsideClient';
import { pushMessaging } from 'packages/platform/messaging/push';
import { outsideKit, required } from 'packages/platform/outsideKit';
import { customerStore } from 'packages/storage';
import { create } from 'zustand';
import { getPublicIpAddress } from './getPublicIpAddress';

/** What the chat is told about who asks for help, and about what. The names are the chat's own. */
export type ChatPayload = {
  email: string;
  flow: string;
  JourneySlug?: string;
  name: string;
  pageSlug?: string;
  pageSource?: string;
  phone: string;
  transactionId?: string;
};

/** The chat that is open; it has its address as soon as all is known that the page is told. */
type Chat = { address?: string };
export const useOpenChat = customerStore(create<{ chat?: Chat }>(() => ({})));

const TOKEN_MS = 3000;
const VERSION = 2;

const service = outsideKit('The support chat', () => ({
  page: required('YELLOW_AI_BASE_URL', activeEnvironmentConfig.YELLOW_AI_BASE_URL),
}));

/** Where the chat's messages reach this phone, if the customer allows them. */
async function getDeviceToken(): Promise<string | undefined> {
  const { status } = await pushMessaging.checkPermission();
  return status === 'granted' || status === 'limited' ? pushMessaging.getToken() : undefined;
}

const inTime = <T>(promise: Promise<T>) =>
  Promise.race([promise, new Promise<undefined>((resolve) => setTimeout(resolve, TOKEN_MS))]);

/** Opens the chat above whatever is on screen. A chat that is not set up stays closed. */
export async function startChatbot({ botId, ...payload }: ChatPayload & { botId?: string }): Promise<void> {
  const page = botId && (await service.ask((kit) => kit.page));
  if (!page) return;
  const chat: Chat = {};
  useOpenChat.setState({ chat });
  const [ip, token] = await Promise.all([
    getPublicIpAddress().catch(() => '0.0.0.0'),
    inTime(getDeviceToken()).catch(() => undefined),
  ]);
  const start = {
    botId,
    payload: { ...payload, ip },
    authenticationToken: token,
    deviceToken: token,
    version: VERSION,
  };
  // Behind the "#" it stays in the page: no server writes names and phone numbers into its log.
  const address = `${page}#${encodeURIComponent(JSON.stringify(start))}`;
  if (useOpenChat.getState().chat === chat) useOpenChat.setState({ chat: { address } });
}

type Listener = (event?: unknown) => void;
const closedListeners = new Set<Listener>();
const eventListeners = new Set<Listener>();

/** Hears when the customer closes the chat. */
export const addChatbotClosedEventListener = (listener: Listener) => void closedListeners.add(listener);
/** Hears what the chat tells the app. */
export const addChatbotEventListener = (listener: Listener) => void eventListeners.add(listener);

export const tellChatbotEvent: Listener = (event) => {
  for (const listener of eventListeners) listener(event);
};

export const closeChatBot = () => useOpenChat.setState({ chat: undefined });
// It speaks to one customer, and lies above the lock screen.
AuthActions.registerLockFunctions([{ id: 'support-chat', execute: closeChatBot }]);

export function leaveChat(): void {
  closeChatBot();
  for (const listener of closedListeners) listener();
}

/** Takes this device off the support chat of the customer who leaves. */
export async function unlinkChatbotDeviceToken(
  botId?: string,
  apiKey?: string,
  onDone?: (answer: unknown) => void,
): Promise<void> {
  try {
    const deviceToken = await getDeviceToken();
    if (!deviceToken || !apiKey) return;
    const answer = await service.ask(({ page }) =>
      instance.post(`${page}/unlink-device`, { botId, deviceToken }, { headers: { 'x-api-key': apiKey } }),
    );
    onDone?.(answer?.data);
  } catch {
    // The chat service is no reason to keep a customer from leaving.
  }
}
