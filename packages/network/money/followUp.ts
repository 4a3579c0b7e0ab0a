import type { QueryClient } from '@tanstack/react-query';
import { useAuthBoundStore } from 'packages/auth';
import { tellInPassing } from './messages';
import { type Ask, judge, type MoneyMove } from './moveMoney';
import { refreshMoney } from './refreshMoney';
import { type SentMoney, sentMoney } from './sentMoney';

/** What can be asked of something sent, whatever it was. */
export type Trace = Pick<MoneyMove<never, unknown, never>, 'name' | 'lookUp' | 'list'> &
  Pick<MoneyMove<never, never, never>, 'goOn' | 'refusalIn' | 'success'>;

/** As long as this the exchange may still be at work on something that has left no trace. */
const AT_WORK_MS = 600_000;
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 60_000;
/** So many looks a customer waits before a word is said. */
const PATIENCE = 3;

export const aboutOf = ({ what, input }: SentMoney, { list }: Trace) => ({ what, list: list?.(input as never) });

/** One look for what came of it; nothing as long as there is no trace. Rejects when nobody answers. */
export async function findOutcome({ id, input, note }: SentMoney, trace: Trace, ask: Ask) {
  const data = sentMoney.outcomeOf(id) ? undefined : await trace.lookUp?.(input as never, ask, note as never);
  return data === undefined ? sentMoney.outcomeOf(id) : judge(trace, input as never, data as never);
}

/** Who looks for each of them. Whoever comes back isn't kept waiting by the pause of an earlier search. */
const searches = new Map<string, object>();

type Means = {
  ask: Ask;
  client: QueryClient;
  /** Takes the steps that were to follow it. */
  goOn: (sent: SentMoney, trace: Trace, found: unknown) => Promise<void>;
};

/** Looks ever more seldom for what came of it, and says so, until the outcome is known or the customer leaves. */
export async function followUp(sent: SentMoney, trace: Trace, { ask, client, goOn }: Means, isToldUnknown = false) {
  const search = {};
  searches.set(sent.id, search);
  const about = aboutOf(sent, trace);
  // Whoever sets the date meanwhile must not be told too early that nothing has come of it.
  const age = Math.max(0, Date.now() - sent.at) - performance.now();
  const isOpen = () =>
    searches.get(sent.id) === search && useAuthBoundStore.getState().auth.isLoggedIn && sentMoney.has(sent.id);
  for (let look = 1, pause = FIRST_PAUSE_MS; isOpen(); look += 1, pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
    const answer = await findOutcome(sent, trace, ask).then(
      (found) => ({ found }),
      () => undefined,
    );
    if (!isOpen()) break;
    const found = answer?.found;
    if (found || (answer && age + performance.now() > AT_WORK_MS)) {
      sentMoney.forget(sent.id);
      refreshMoney(client);
      const success = found?.is === 'done' ? trace.success?.(found.data as never, sent.input as never) : undefined;
      tellInPassing(found ?? { is: 'lost' }, { ...about, success });
      if (found?.is === 'done') void goOn(sent, trace, found.data);
    } else {
      if (look === PATIENCE && !isToldUnknown) tellInPassing({ is: 'unknown' }, about);
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  if (searches.get(sent.id) === search) searches.delete(sent.id);
}
