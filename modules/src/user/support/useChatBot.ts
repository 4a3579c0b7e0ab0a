/*
 * Builds what the support chat is told and gives components a function that opens it. The page
 * source and the transaction come from the key-value store, the customer from the auth state. The
 * store is read when the function is called and not when the component renders, so the chat hears
 * of what was stored last.
 */
import {
  K_JOURNEY_SLUG_TRANSACTION,
  K_PAGE_SOURCES,
  K_STORAGE_CHATBOT_PAGE_SOURCE,
  K_STORAGE_CHATBOT_TRANSACTION_ID,
  K_TRANSACTION_JOURNEY_SLUGS,
} from 'modules/shared/maintenance/help';
import { useAuth } from 'packages/auth';
import type { UserDetail } from 'packages/auth/types';
import { activeEnvironmentConfig } from 'packages/config';
import { defaultKVStore } from 'packages/storage';
import { useCallback } from 'react';
import { type ChatPayload, startChatbot } from './chatBot';

type PageSource = keyof typeof K_PAGE_SOURCES;

/**
 * Looks at own keys only, so that stored text such as 'toString' doesn't pass for a page.
 */
export const isValidPageSourceKey = (key?: string): key is PageSource =>
  key !== undefined && Object.hasOwn(K_PAGE_SOURCES, key);

/** Who asks for help, from which area, and what they were looking at when they last did. */
export function chatPayload(flow: string, user?: UserDetail): ChatPayload {
  const source = defaultKVStore.getString(K_STORAGE_CHATBOT_PAGE_SOURCE);
  const transactionId = defaultKVStore.getString(K_STORAGE_CHATBOT_TRANSACTION_ID);
  // Context that isn't stored leaves its keys out altogether, while a guest's details are sent as
  // empty text.
  return {
    email: user?.email ?? '',
    flow,
    name: user?.fullname ?? '',
    phone: user?.phone_number ?? '',
    ...(transactionId && { JourneySlug: K_JOURNEY_SLUG_TRANSACTION, transactionId }),
    ...(isValidPageSourceKey(source) && {
      pageSlug: K_TRANSACTION_JOURNEY_SLUGS[source],
      pageSource: K_PAGE_SOURCES[source],
    }),
  };
}

/** Gives what opens the support chat. */
export function useChatBot(flow: string): () => void {
  const { user } = useAuth();
  return useCallback(() => {
    void startChatbot({ botId: activeEnvironmentConfig.YELLOW_AI_BOTID, ...chatPayload(flow, user) });
  }, [flow, user]);
}
