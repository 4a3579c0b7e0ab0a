/*
 * Keeps one waitlist answer in the device's store, together with the id of the user who gave it,
 * and hands it back only for that id. The hook holds a copy in state, so that a new answer shows
 * at once.
 */
import { maybe, oneOf, readerOf, text } from 'packages/network/form';
import { defaultKVStore } from 'packages/storage';
import { useState } from 'react';

export const K_FUTURES_WAITLIST_NOTIFIED_LABEL = 'notified';
export const K_FUTURES_WAITLIST_FEEDBACK_LABEL = 'feedback';
/** One answer for each device, with whose it is: it stays when they log out. */
export const K_STORAGE_FUTURES_COMING_SOON_RESPONSE_KEY = 'K_STORAGE_FUTURES_COMING_SOON_RESPONSE_KEY';

/**
 * Checks the shape of what is read back, since stored text is not bound to match the types.
 */
const readAnswer = readerOf({
  response: oneOf(K_FUTURES_WAITLIST_NOTIFIED_LABEL, K_FUTURES_WAITLIST_FEEDBACK_LABEL),
  userId: maybe(text),
});
type Answer = NonNullable<ReturnType<typeof readAnswer>>['response'];

function load(userId: string | undefined): Answer | undefined {
  // Text that is not JSON makes the parser throw, which ends as no answer.
  try {
    const known = readAnswer(JSON.parse(defaultKVStore.getString(K_STORAGE_FUTURES_COMING_SOON_RESPONSE_KEY) ?? '{}'));
    return known?.userId === userId ? known?.response : undefined;
  } catch {
    return undefined;
  }
}

/** What a customer has said to futures. */
export function useWaitlistAnswer(userId: string | undefined) {
  // State keeps the id beside the answer, because the initial value counts for the first render
  // only. After a change of user the ids differ, and the store is read instead.
  const [given, setGiven] = useState({ userId, answer: load(userId) });
  // Somebody else has logged in.
  const known = given.userId === userId ? given : { userId, answer: load(userId) };
  return {
    answer: known.answer,
    // Replaces what the device held before, also when that was another user's answer.
    give: (answer: Answer) => {
      defaultKVStore.set(K_STORAGE_FUTURES_COMING_SOON_RESPONSE_KEY, JSON.stringify({ response: answer, userId }));
      setGiven({ userId, answer });
    },
  };
}
