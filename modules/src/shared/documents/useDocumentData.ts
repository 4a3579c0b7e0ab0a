import { useIsCovered } from 'packages/network/query/useIsCovered';
import { useEffect, useState } from 'react';
import { followDocument } from './documents';

type State = { path?: string | false; fields?: object; error?: unknown };

/**
 * Follows the document "collection/id" while the screen is in view, or nothing when given false. Answers its fields, whether
 * the first answer is still to come, and what went wrong. The fields are as the exchange wrote them: each may be missing.
 */
export function useDocumentData<Fields extends object>(
  path: string | false,
): [data: Partial<Fields> | undefined, loading: boolean, error: unknown] {
  const isCovered = useIsCovered(path !== false);
  const [state, setState] = useState<State>({});

  useEffect(() => {
    if (path === false || isCovered) return;
    return followDocument(path, {
      onData: (fields) => setState({ path, fields }),
      onError: (error) => setState({ path, error }),
    });
  }, [path, isCovered]);

  // What another document said is no answer for this one.
  const { fields, error } = state.path === path ? state : {};
  return [fields as Partial<Fields> | undefined, path !== false && state.path !== path, error];
}
