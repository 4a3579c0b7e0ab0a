import { coverWhile } from 'packages/components/popup/coverWhile';
import { useCallback, useRef } from 'react';
import { currentSignIn } from '../call/signIn';
import { tellFailure } from '../errors/tellFailure';

type Known<Data> = {
  data: Data | undefined;
  refetch: (options: { cancelRefetch: boolean }) => Promise<{ data?: Data; error: unknown }>;
};

/**
 * For a press that is decided by what a query knows: gives that, or what comes once it has been asked for. Without an answer
 * it gives nothing, and the customer has been told. `failure` is a text in their language.
 */
export function useAsk<Data>({ data, refetch }: Known<Data>, failure: () => string) {
  const latest = useRef({ data, failure });
  latest.current = { data, failure };
  return useCallback(
    async ({ isQuiet = false } = {}): Promise<Data | undefined> => {
      if (latest.current.data) return latest.current.data;
      const signIn = currentSignIn();
      const load = () => refetch({ cancelRefetch: false });
      const { data: answer, error } = await (isQuiet ? load() : coverWhile(load));
      if (signIn.isOver()) return undefined;
      if (!answer) tellFailure(error, latest.current.failure());
      return answer;
    },
    [refetch],
  );
}
