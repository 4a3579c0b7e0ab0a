import { returningValue } from 'packages/auth';
import { encryptedKVStore } from 'packages/storage';
import type { MoneyOutcome } from './moveMoney';

/** What a customer has sent, as long as nobody knows what came of it. */
export type SentMoney = {
  id: string;
  /** Names the kind of move that it was. */
  name: string;
  what: string;
  input: unknown;
  note: unknown;
  /** Milliseconds since 1970. */
  at: number;
};

const notes = returningValue(encryptedKVStore, 'sent_money');

/** Those whose answer somebody in the running app still waits for. */
const awaited = new Set<string>();

/** Their outcome is known, and their note could not be deleted: the device was too full, or the customer had left. */
const settled = new Set<string>();

/** What was answered while its customer was away. */
const unheard = new Map<string, MoneyOutcome<unknown>>();

function all(): SentMoney[] {
  try {
    const kept: SentMoney[] = JSON.parse(notes.get() ?? '[]');
    return kept.filter(({ id }) => !settled.has(id));
  } catch {
    return [];
  }
}

function keep(list: SentMoney[]): boolean {
  try {
    notes.set(JSON.stringify(list));
    return true;
  } catch {
    return false;
  }
}

/** Kept on the device: the app may end before the exchange has answered. */
export const sentMoney = {
  /** Whether there was room for it. */
  add(sent: SentMoney): boolean {
    awaited.add(sent.id);
    return keep([...all(), sent]);
  },
  forget(id: string) {
    awaited.delete(id);
    unheard.delete(id);
    if (!sentMoney.has(id) || !keep(all().filter((sent) => sent.id !== id))) settled.add(id);
  },
  /** The answer will not come any more, or it came when its customer was away. */
  giveUp(id: string, outcome: MoneyOutcome<unknown>) {
    awaited.delete(id);
    if (outcome.is !== 'unknown') unheard.set(id, outcome);
  },
  outcomeOf: (id: string) => unheard.get(id),
  has: (id: string) => all().some((sent) => sent.id === id),
  open: () => all().filter(({ id }) => !awaited.has(id)),
};
