import { useProStore } from 'modules/pro/core/public';
import type { Place } from 'packages/navigation';
import type { Ask, MoneyMove } from 'packages/network';
import {
  type FundsHistoryEntry,
  type FundsHistoryType,
  fundsIn,
  getFundingHistory,
  K_HISTORY_FILTER_STATUS_FAILED,
  type TransferHistoryEntry,
  transfersIn,
} from './funding';

/** What the history tells of a movement, whichever kind it is of. */
type Movement = {
  id: string;
  type: FundsHistoryType;
  asset: string;
  amount: string;
  status: string;
  created_at: number;
} & Partial<
  Pick<FundsHistoryEntry, 'address' | 'fee' | 'memo' | 'metadata' | 'username'> &
    Pick<TransferHistoryEntry, 'sender' | 'receiver'>
>;

type Recorded<Input, Body> = Pick<MoneyMove<Input, Body>, 'name' | 'what' | 'request'> & {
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
}: Recorded<Input, Body>): MoneyMove<Input, Body, Before> {
  const read = async (input: Input, ask: Ask, since: number): Promise<Movement[]> => {
    const to = useProStore.getState().timestamp.getAdjustedTimestamp() + HOUR_MS;
    const { data } = (await ask(getFundingHistory({ from: since, to, type: types(input) }))).data;
    const funds = fundsIn(data).map((entry) => ({ ...entry, id: entry.withdrawal_id ?? entry.deposit_id ?? '' }));
    return [...funds, ...transfersIn(data)];
  };
  return {
    ...move,
    note: async (input, ask) => {
      const now = useProStore.getState().timestamp.getAdjustedTimestamp();
      // Whoever adds margin in a falling market doesn't wait for a history.
      if (tab === 'transfer') return { since: now - CLOCKS_DIFFER_MS };
      const since = now - HOUR_MS;
      return { since, known: (await read(input, ask, since)).map(({ id }) => id) };
    },
    lookUp: async (input, ask, { since, known = [] }) => {
      const found = (await read(input, ask, since)).find(
        // One that has failed by now is no success.
        (each) =>
          each.created_at >= since &&
          !known.includes(each.id) &&
          each.status !== K_HISTORY_FILTER_STATUS_FAILED &&
          matches(each, input),
      );
      return found && answerOf(found);
    },
    list: (): Place => ({ name: 'HistoryScreen', params: { tab } }),
  };
}
