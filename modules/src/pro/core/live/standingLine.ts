import { K_NETWORK_RECONNECTED_EVENT } from 'packages/config/constants';
import { appEvent } from 'packages/network/events';
import { steadyNow } from 'packages/utils/steadyNow';
import { AppState } from 'react-native';
import { create } from 'zustand';

const FIRST_WAIT_MS = 1000;
const LONGEST_WAIT_MS = 30_000;
/** So long without a connection, what it has told last looks live and isn't. */
const STALE_AFTER_MS = 10_000;

type Events = {
  onOpen: () => void;
  /** It has ended, or can't be opened. */
  onEnd: () => void;
};

/**
 * Keeps a connection open as long as anybody uses it and the app is in view. After each end that nobody asked for it opens
 * again, waiting longer each time. `open` begins a connection and returns what closes it.
 */
export function standingLine(open: (events: Events) => () => void) {
  /** Whether screens have to say that nothing comes: from an end on, until it is open again. */
  const useLineState = create(() => ({ isDown: false, isStale: false }));
  let users = 0;
  let failures = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let close: (() => void) | undefined;
  let staleness: ReturnType<typeof setTimeout> | undefined;

  const stopWaiting = () => {
    clearTimeout(staleness);
    staleness = undefined;
  };

  const connect = () => {
    retry = undefined;
    staleness ??= setTimeout(() => useLineState.setState({ isStale: true }), STALE_AFTER_MS);
    let openSince = Number.POSITIVE_INFINITY;
    let isCurrent = true;
    let end = () => {};
    close = () => {
      isCurrent = false;
      close = undefined;
      end();
    };
    const onOpen = () => {
      openSince = steadyNow();
      if (!isCurrent) return;
      stopWaiting();
      useLineState.setState({ isDown: false, isStale: false });
    };
    const onEnd = () => {
      // The end of an earlier connection may be told when the next one is open already.
      if (!isCurrent) return;
      close?.();
      useLineState.setState({ isDown: true });
      // One that never lasts is no better than one that never opens.
      if (steadyNow() - openSince > LONGEST_WAIT_MS) failures = 0;
      const wait = Math.min(FIRST_WAIT_MS * 2 ** failures, LONGEST_WAIT_MS);
      failures += 1;
      // After a restart of the exchange not all phones come at the same moment.
      retry = setTimeout(connect, wait * (0.5 + Math.random() / 2));
    };
    try {
      end = open({ onOpen, onEnd });
    } catch {
      onEnd();
    }
  };

  const rest = () => {
    clearTimeout(retry);
    retry = undefined;
    close?.();
  };
  const settle = () => {
    if (!users || AppState.currentState !== 'active') {
      rest();
      stopWaiting();
    } else if (!close && !retry) connect();
  };
  /** Begins a new connection at once in place of the present one, or of the wait for it. */
  const renew = () => {
    useLineState.setState({ isDown: false });
    rest();
    failures = 0;
    settle();
  };

  const watch = () => {
    const app = AppState.addEventListener('change', settle);
    // What was open before the network went may never tell its end.
    const network = appEvent.subscribe(({ name }) => name === K_NETWORK_RECONNECTED_EVENT && renew());
    return () => {
      app.remove();
      network.unsubscribe();
    };
  };
  let unwatch = () => {};

  return {
    renew,
    useIsDown: () => useLineState(({ isDown }) => isDown),
    /** Whether what is on the screen is old by now: from some seconds without a connection on, until there is one again. */
    useIsStale: () => useLineState(({ isStale }) => isStale),
    /** Wants the connection until the returned function is called. */
    use: (): (() => void) => {
      if (!users) unwatch = watch();
      users += 1;
      settle();
      let isUsed = true;
      return () => {
        if (!isUsed) return;
        isUsed = false;
        users -= 1;
        if (!users) unwatch();
        settle();
      };
    },
  };
}
