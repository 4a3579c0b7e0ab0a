import type { RefetchOptions } from '@tanstack/react-query';
import i18n from 'packages/i18n';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { tellFailure } from '../errors/tellFailure';

type Run = (options?: RefetchOptions) => unknown;

type QueryGroup = {
  addQuery: (refetch: Run) => void;
  deleteQuery: (refetch: Run) => void;
  addCancel: (cancel: Run) => void;
  deleteCancel: (cancel: Run) => void;
  /** Runs every query of the screen again, and settles when all have. */
  refetchAll: () => Promise<void>;
  cancelAll: () => Promise<void>;
  /** True while the latest refresh runs. */
  isRefresh: boolean;
  /** The lists as they stood when a refresh last began or ended; for reading only. */
  queries: readonly Run[];
  cancels: readonly Run[];
};

const nothing = () => {};

/** What is drawn outside any screen belongs to no group. */
const GroupQueryContext = createContext<QueryGroup>({
  addQuery: nothing,
  deleteQuery: nothing,
  addCancel: nothing,
  deleteCancel: nothing,
  refetchAll: async () => {},
  cancelAll: async () => {},
  isRefresh: false,
  queries: [],
  cancels: [],
});

export const useGroupQuery = () => useContext(GroupQueryContext);

/**
 * Starts all at once and waits for all; the async wrapper turns a throw into a rejection. A query that is under way is
 * left to finish, so that one that many rows read is asked once.
 */
const runAll = (list: readonly Run[]) =>
  Promise.allSettled(
    list.map(async (run) => run({ cancelRefetch: false }) as { isRefetchError?: boolean; error?: unknown }),
  );

/** Lists outside the render state: joining and leaving a group redraws nothing. */
function useRuns() {
  const list = useRef<readonly Run[]>([]);
  const [actions] = useState(() => ({
    add: (run: Run) => {
      list.current = [...list.current, run];
    },
    delete: (run: Run) => {
      list.current = list.current.filter((entry) => entry !== run);
    },
  }));
  return [list, actions] as const;
}

/** Gathers the queries of one screen, so that one pull or one button refreshes them all. */
export function GroupQueryProvider({ children }: { children: ReactNode }) {
  const [queries, { add: addQuery, delete: deleteQuery }] = useRuns();
  const [cancels, { add: addCancel, delete: deleteCancel }] = useRuns();
  const [isRefresh, setIsRefresh] = useState(false);
  const latest = useRef<Promise<unknown>>(undefined);

  const refetchAll = useCallback(async () => {
    const pass = runAll(queries.current);
    latest.current = pass;
    setIsRefresh(true);
    const outcomes = await pass;
    if (latest.current !== pass) return;
    setIsRefresh(false);
    // What never came says so where it is missing; that what is shown is old, only a message can tell.
    const failed = outcomes.find((outcome) => outcome.status === 'fulfilled' && outcome.value?.isRefetchError);
    if (failed?.status === 'fulfilled') tellFailure(failed.value.error, i18n.t('error.refresh_failed'));
  }, [queries]);

  const cancelAll = useCallback(async () => {
    await runAll(cancels.current);
  }, [cancels]);

  useEffect(
    () => () => {
      latest.current = undefined;
      void cancelAll();
    },
    [cancelAll],
  );

  const group = useMemo(
    () => ({
      addQuery,
      deleteQuery,
      addCancel,
      deleteCancel,
      refetchAll,
      cancelAll,
      isRefresh,
      queries: queries.current,
      cancels: cancels.current,
    }),
    [addQuery, deleteQuery, addCancel, deleteCancel, refetchAll, cancelAll, isRefresh, queries, cancels],
  );
  return <GroupQueryContext value={group}>{children}</GroupQueryContext>;
}

/** Gives a screen a group of its own. */
export function withGroupQuery<Props extends object>(Component: ComponentType<Props>) {
  return function GroupQueryScreen(props: Props) {
    return (
      <GroupQueryProvider>
        <Component {...props} />
      </GroupQueryProvider>
    );
  };
}

/** Keeps a query in its screen's group for as long as it is enabled. */
export function useGroupMember({ refetch, isEnabled }: { refetch: Run; isEnabled: boolean }) {
  const { addQuery, deleteQuery } = useGroupQuery();
  useEffect(() => {
    if (!isEnabled) return;
    addQuery(refetch);
    return () => deleteQuery(refetch);
  }, [addQuery, deleteQuery, refetch, isEnabled]);
}
