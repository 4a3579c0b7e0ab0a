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

function all(): SentMoney[] {
  try {
    return JSON.parse(encryptedKVStore.getString(KEY) ?? '[]');
  } catch {
    return [];
  }
}

const without = (id: string) => all().filter((sent) => sent.id !== id);
const keep = (list: SentMoney[]) => encryptedKVStore.set(KEY, JSON.stringify(list));

/** Kept on the device: the app may end before the exchange has answered. */
export const sentMoney = {
  add(sent: SentMoney) {
    awaited.add(sent.id);
    keep([...all(), sent]);
  },
  forget(id: string) {
    awaited.delete(id);
    if (sentMoney.has(id)) keep(without(id));
  },
  /** The answer will not come any more. */
  giveUp: (id: string) => void awaited.delete(id),
  has: (id: string) => all().some((sent) => sent.id === id),
  open: () => all().filter(({ id }) => !awaited.has(id)),
};
