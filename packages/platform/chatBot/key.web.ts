import type { chatBotKey as onPhones } from './key';

/** A browser gets no messages of the chat, so there is nothing to forget, and everybody could read the key. */
export const chatBotKey: typeof onPhones = { test: undefined, production: undefined };
