import type { ChatPageProps } from './types';

/** On phones the service's kit shows the chat itself. */
export const ChatPage = (_: ChatPageProps) => null;
