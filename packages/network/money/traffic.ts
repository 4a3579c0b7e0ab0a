import { create } from 'zustand';

type Traffic = {
  /** Presses whose money is on its way. */
  presses: number;
  /** What is being ended at the moment, as `MoneyMove.ends` names it. */
  ending: readonly string[];
};

/** Whoever goes back from a slow request and opens the form again meets the one that is still on its way. */
export const useTraffic = create<Traffic>(() => ({ presses: 0, ending: [] }));

export const isRoadBusy = () => useTraffic.getState().presses > 0;

/**
 * The way of one press. What moves money has the road for itself, from the first request on until the press is over. What
 * only ends something goes beside all others, but never opens the road for anything else.
 */
export function enterTraffic({ hasRoad = false } = {}) {
  let isOnWay = false;
  return {
    mayGo: (ended?: string) =>
      ended === undefined ? hasRoad || !isRoadBusy() : !useTraffic.getState().ending.includes(ended),
    go: async <Result>(ended: string | undefined, work: () => Promise<Result>): Promise<Result> => {
      if (ended === undefined) hasRoad = true;
      const { presses, ending } = useTraffic.getState();
      useTraffic.setState({
        presses: isOnWay ? presses : presses + 1,
        ending: ended === undefined ? ending : [...ending, ended],
      });
      isOnWay = true;
      try {
        return await work();
      } finally {
        useTraffic.setState((now) => ({ ending: now.ending.filter((each) => each !== ended) }));
      }
    },
    leave: () => {
      if (isOnWay) useTraffic.setState(({ presses }) => ({ presses: presses - 1 }));
      isOnWay = false;
    },
  };
}
