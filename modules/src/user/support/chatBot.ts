import { AuthActions } from 'packages/auth';
import { activeEnvironmentConfig } from 'packages/config';
import i18n from 'packages/i18n';
import { chatKit } from 'packages/platform/chatBot/chatKit';
import { pushMessaging } from 'packages/platform/messaging/push';
import { whenCustomerLeaves } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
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

/** The chat that is open. In a window of the app it has its address as soon as all is known that the page is told. */
type Chat = { address?: string };
export const useOpenChat = create<{ chat?: Chat }>(() => ({}));

const TOKEN_MS = 3000;

/** Where the chat's messages reach this phone, if the customer allows them. */
async function getDeviceToken(): Promise<string | undefined> {
  const { status } = await pushMessaging.checkPermission();
  return status === 'granted' || status === 'limited' ? pushMessaging.getToken() : undefined;
}

const inTime = <T>(promise: Promise<T>) =>
  Promise.race([promise, new Promise<undefined>((resolve) => setTimeout(resolve, TOKEN_MS))]);

/** Opens the chat above whatever is on screen. A chat that is not set up stays closed. */
export async function startChatbot({ botId, ...payload }: ChatPayload & { botId?: string }): Promise<void> {
  const endpoint = activeEnvironmentConfig.YELLOW_AI_BASE_URL;
  if (!botId) return;
  if (!chatKit.hasOwnWindow && !endpoint) {
    return SnackbarService.show({ description: i18n.t('support.chat.only_on_phones') });
  }
  const chat: Chat = {};
  useOpenChat.setState({ chat });
  const [ip, deviceToken] = await Promise.all([
    getPublicIpAddress().catch(() => '0.0.0.0'),
    inTime(getDeviceToken()).catch(() => undefined),
  ]);
  // The customer may have closed it again.
  if (useOpenChat.getState().chat !== chat) return;
  const start = { botId, payload: { ...payload, ip }, deviceToken, endpoint };
  const address = await chatKit.open(start, { onClosed: leaveChat, onEvent: tellChatbotEvent });
  if (useOpenChat.getState().chat === chat) useOpenChat.setState({ chat: { address } });
  // Locked or left while the kit was still loading.
  else chatKit.close();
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

export function closeChatBot(): void {
  useOpenChat.setState({ chat: undefined });
  chatKit.close();
}
// It speaks to one customer, and lies above the lock screen.
whenCustomerLeaves(closeChatBot);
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
    if (!deviceToken || !apiKey || !botId) return;
    onDone?.(await chatKit.forgetDevice(botId, apiKey, deviceToken));
  } catch {
    // The chat service is no reason to keep a customer from leaving.
  }
}
