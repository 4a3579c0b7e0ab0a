import { isAppLocked, presentCustomer } from 'packages/auth';
import { create } from 'zustand';

/** Whose it is. */
export type Owned = { customer: string | undefined };

/** A press whose money is on its way. */
type Press = Owned & { onlyEnds: boolean };

type Traffic = {
  presses: readonly Press[];
  /** What is being ended at the moment, as `MoneyMove.ends` names it. */
  ending: readonly (Owned & { what: string })[];
};

/**
 * Whoever goes back from a slow request and opens the form again meets the one that is still on its way, also after a
 * log-out. The next customer of the phone doesn't.
 */
export const useTraffic = create<Traffic>(() => ({ presses: [], ending: [] }));

/** Behind the lock nobody knows yet who comes back. */
export const counts = ({ customer }: Owned) => customer === presentCustomer() || isAppLocked();

export const isEnding = (what: string, { ending } = useTraffic.getState()) =>
  ending.some((each) => each.what === what && counts(each));

/** Whether money has to wait; `passesEndings` as in `MoneyMove`. */
export const isRoadBusy = (passesEndings = false, { presses } = useTraffic.getState()) =>
  presses.some((press) => counts(press) && !(press.onlyEnds && passesEndings));

/**
 * The way of one press. What moves money has the road for itself, from the first request on until the press is over. What
 * only ends something goes beside all others, but never opens the road for anything else.
 */
export function enterTraffic({ hasRoad = false } = {}) {
  const customer = presentCustomer();
  let own: Press | undefined;
  return {
    mayGo: (ended?: string, passesEndings?: boolean) =>
      ended === undefined ? hasRoad || !isRoadBusy(passesEndings) : !isEnding(ended),
    go: async <Result>(ended: string | undefined, work: () => Promise<Result>): Promise<Result> => {
      if (ended === undefined) hasRoad = true;
      const last = own;
      const press = { customer, onlyEnds: !hasRoad };
      own = press;
      const end = ended === undefined ? undefined : { customer, what: ended };
      useTraffic.setState(({ presses, ending }) => ({
        presses: [...presses.filter((each) => each !== last), press],
        ending: end ? [...ending, end] : ending,
      }));
      try {
        return await work();
      } finally {
        useTraffic.setState(({ ending }) => ({ ending: ending.filter((each) => each !== end) }));
      }
    },
    leave: () => useTraffic.setState(({ presses }) => ({ presses: presses.filter((each) => each !== own) })),
  };
}
