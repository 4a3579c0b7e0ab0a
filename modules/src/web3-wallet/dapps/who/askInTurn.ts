import { waitForTurn } from 'packages/prompts';
import { customerMemory, whenCustomerLeaves } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { steadyNow } from 'packages/utils/steadyNow';
import { withPin } from './withPin';

/**
 * How long a dapp waits after its requests were refused one after the other: whoever is asked again and again gets the time
 * to close its page.
 */
const PAUSES_MS = [0, 3000, 10_000, 30_000];
const refusals = customerMemory<Map<string, { count: number; at: number }>>(() => new Map());

const pauseOf = (asker: string) => {
  const { count, at } = refusals.current.get(asker) ?? { count: 0, at: 0 };
  return Math.max(0, at + PAUSES_MS[Math.min(count, PAUSES_MS.length - 1)]! - steadyNow());
};

/** The last question of each dapp. The next one comes only when that is settled, and its refusal counts. */
const last = customerMemory<Map<string, Promise<unknown>>>(() => new Map());

const open = new Set<() => void>();
// What was asked of one customer is no other's business.
whenCustomerLeaves(() => {
  for (const end of [...open]) end();
});

type AskForPin = <Result>(work: () => Promise<Result>) => Promise<Result | undefined>;

type Question<Answer> = {
  /** Whom refusals are counted for: the host of a dapp, or what it can't change as easily. */
  asker: string;
  /** Aborted once nobody waits for the answer any more. */
  signal?: AbortSignal;
  /**
   * Asks the customer. From `over` on its sheet has nothing to do on the screen. What `withPin` does after the PIN can't be
   * taken back, and so its outcome is the only answer: whoever heard of a refusal would ask for the same money again.
   */
  ask: (over: AbortSignal, withPin: AskForPin) => Promise<Answer>;
  /** Undefined where the customer has decided nothing: it leaves the count as it is. */
  isRefusal: (answer: Answer) => boolean | undefined;
};

/**
 * Asks the customer something for a dapp, as soon as nothing else wants their attention. It is always settled, and with
 * nothing when the question was taken back.
 */
export function askInTurn<Answer>({ asker, signal, ask, isRefusal }: Question<Answer>): Promise<Answer | undefined> {
  const before = last.current.get(asker);
  const answer = new Promise<Answer | undefined>((resolve) => {
    const over = new AbortController();
    let stopWaiting = () => {};
    const hearNoMore = () => {
      open.delete(end);
      signal?.removeEventListener('abort', end);
    };
    const settle = (answer?: Answer) => {
      hearNoMore();
      resolve(answer);
    };
    const end = () => {
      stopWaiting();
      over.abort();
      settle();
    };

    const takeTurn = async () => {
      // What was said of something else would lie over what this dapp wants.
      void SnackbarService.getSnackbar().then((bar) => bar.close());
      try {
        const answer = await ask(over.signal, (work) => withPin(over.signal, hearNoMore, work));
        if (over.signal.aborted) return;
        const { count } = refusals.current.get(asker) ?? { count: 0 };
        const isRefused = isRefusal(answer);
        if (isRefused) refusals.current.set(asker, { count: count + 1, at: steadyNow() });
        else if (isRefused === false) refusals.current.delete(asker);
        settle(answer);
      } finally {
        settle();
      }
    };
    const lineUp = () => {
      stopWaiting = waitForTurn({ kind: 'request', open: takeTurn });
    };

    if (signal?.aborted) return resolve(undefined);
    open.add(end);
    signal?.addEventListener('abort', end);
    void Promise.resolve(before).then(() => {
      if (over.signal.aborted) return;
      const timer = setTimeout(lineUp, pauseOf(asker));
      stopWaiting = () => clearTimeout(timer);
    });
  });
  last.current.set(asker, answer);
  return answer;
}
