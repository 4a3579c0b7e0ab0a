import { chatBot } from 'packages/platform/chatBot';
import { pushMessaging } from 'packages/platform/messaging/push';
import { defaultKVStore } from 'packages/storage';

/** What the customer was looking at when they last asked for help. */
const CONTEXT_KEYS = ['chatbot_transaction_id', 'chatbot_page_source'];

/** Takes this device off the support chat of the customer who leaves. */
export async function unlinkChatbotDeviceToken(
  botId?: string,
  apiKey?: string,
  onDone?: (answer: unknown) => void,
): Promise<void> {
  // Otherwise the next customer's chat would open with this one's transaction.
  for (const key of CONTEXT_KEYS) defaultKVStore.delete(key);
  try {
    const { status } = await pushMessaging.checkPermission();
    if (status !== 'granted' && status !== 'limited') return;
    const deviceToken = await pushMessaging.getToken();
    chatBot.close();
    if (deviceToken) onDone?.(await chatBot.unlinkDevice({ botId, apiKey, deviceToken }));
  } catch {
    // The chat service is no reason to keep a customer from leaving.
  }
}
