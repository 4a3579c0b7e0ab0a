import { customerKey, encryptedKVStore } from 'packages/storage';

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

const KEY = customerKey('sent_money');

/** Those whose answer somebody in the running app still waits for. */
const awaited = new Set<string>();

/** Their outcome is known, and the device was too full to take that down. */
const settled = new Set<string>();

function all(): SentMoney[] {
  try {
    const kept: SentMoney[] = JSON.parse(encryptedKVStore.getString(KEY) ?? '[]');
    return kept.filter(({ id }) => !settled.has(id));
  } catch {
    return [];
  }
}

function keep(list: SentMoney[]): boolean {
  try {
    encryptedKVStore.set(KEY, JSON.stringify(list));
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
    if (sentMoney.has(id) && !keep(all().filter((sent) => sent.id !== id))) settled.add(id);
  },
  /** The answer will not come any more. */
  giveUp: (id: string) => void awaited.delete(id),
  has: (id: string) => all().some((sent) => sent.id === id),
  open: () => all().filter(({ id }) => !awaited.has(id)),
};
