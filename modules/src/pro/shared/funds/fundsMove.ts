import { useProStore } from 'modules/pro/core/public';
import type { Place } from 'packages/navigation';
import { type Ask, type MoneyMove, sameCustomer } from 'packages/network';
import {
  type FundsHistoryEntry,
  type FundsHistoryType,
  fundsIn,
  getFundingHistory,
  K_HISTORY_FILTER_STATUS_FAILED,
  listsWith,
  type TransferHistoryEntry,
  type TransferType,
  transfersIn,
  undatedHistory,
} from './funding';

/** What the history tells of a movement, whichever kind it is of. */
type Movement = {
  id: string;
  type: FundsHistoryType;
  asset: string;
  amount: string;
  status: string;
  /** 0 where it can't be read. */
  created_at: number;
  /** For a transfer: the lists of all wallets that it touches. */
  lists?: TransferType[];
} & Partial<
  Pick<FundsHistoryEntry, 'address' | 'fee' | 'memo' | 'metadata' | 'username'> &
    Pick<TransferHistoryEntry, 'sender' | 'receiver'>
>;

type Recorded<Input, Body> = Pick<MoneyMove<Input, Body>, 'name' | 'what' | 'request' | 'passesEndings'> & {
  /** As what the history will tell of it. */
  types: (input: Input) => FundsHistoryType[];
  /** Tells it from others of these types that may happen at the same moment. */
  matches: (movement: Movement, input: Input) => boolean;
  /** What the exchange has answered, when that was lost and only the record is there. */
  answerOf: (movement: Movement) => Body;
  /** The tab of the history that lists it. What moves between the customer's own wallets stands under "transfer". */
  tab: 'send-receive' | 'transfer';
};

const HOUR_MS = 3_600_000;
/** What is new may carry the time of another of the exchange's clocks. */
const CLOCKS_DIFFER_MS = 5000;

type Before = {
  /** The exchange's time. */
  since: number;
  /** What the history held already. Left out where only the time tells what is new. */
  known?: string[];
};

/** A transfer that the customer has been told of as done, whose record can be no later one's. */
type Told = { isIts: (movement: Movement) => boolean; customer: ReturnType<typeof sameCustomer> };
/** By the moment from which on its record is looked for, which no other press shares. */
const told = new Map<number, Told>();

/** What is left for a transfer of this moment, oldest first: each one told before takes the first record that may be its own. */
function withoutTold(movements: Movement[], since: number, others: [number, Told][]): Movement[] {
  const left = [...movements].sort((one, other) => one.created_at - other.created_at);
  for (const [from, { isIts }] of others) {
    const place = left.findIndex((each) => each.created_at >= from && isIts(each));
    if (place >= 0) left.splice(place, 1);
  }
  return left.filter((each) => each.created_at >= since);
}

/**
 * A move of money that the history of Pro's wallets tells of. What is new there since the press is what a lost answer would
 * have told.
 */
export function fundsMove<Input, Body>({
  types,
  matches,
  answerOf,
  tab,
  ...move
}: Recorded<Input, Body>): MoneyMove<Input, Body, Before> & {
  /** For a transfer whose success the customer has read: from then on its record is no trace of another one. */
  isTold: (input: Input, note: Before) => void;
} {
  const read = async (input: Input, ask: Ask, since: number): Promise<Movement[]> => {
    const to = useProStore.getState().timestamp.getAdjustedTimestamp() + HOUR_MS;
    const window = { from: since, to, type: types(input) };
    const { data } = (await ask({ ...getFundingHistory(window), answer: undatedHistory })).data;
    const funds = fundsIn(data).map((entry) => ({ ...entry, id: entry.withdrawal_id ?? entry.deposit_id ?? '' }));
    return [...funds, ...transfersIn(data).map((each) => ({ ...each, lists: listsWith(data, each.id) }))];
  };
  const isTold = (input: Input, { since }: Before) =>
    void told.set(since, { isIts: (movement) => matches(movement, input), customer: sameCustomer() });
  const findTransfer = async (input: Input, ask: Ask, since: number) => {
    const others = [...told].filter(
      ([from, { customer }]) => from !== since && from > since - HOUR_MS && customer.isHere(),
    );
    const movements = await read(input, ask, Math.min(since, ...others.map(([from]) => from)));
    return withoutTold(movements, since, others).filter((each) => matches(each, input));
  };
  return {
    ...move,
    isTold,
    note: async (input, ask) => {
      const now = useProStore.getState().timestamp.getAdjustedTimestamp();
      // Whoever adds margin in a falling market doesn't wait for a history.
      if (tab === 'transfer') return { since: now - CLOCKS_DIFFER_MS };
      const since = now - HOUR_MS;
      return { since, known: (await read(input, ask, since)).map(({ id }) => id) };
    },
    lookUp: async (input, ask, { since, known }) => {
      const candidates = known
        ? (await read(input, ask, since)).filter((each) => !known.includes(each.id) && matches(each, input))
        : await findTransfer(input, ask, since);
      // One that has failed by now is no success.
      const found = candidates.find(({ status }) => status !== K_HISTORY_FILTER_STATUS_FAILED);
      if (!found) return undefined;
      if (!known) isTold(input, { since });
      return answerOf(found);
    },
    list: (): Place => ({ name: 'HistoryScreen', params: { tab } }),
  };
}
