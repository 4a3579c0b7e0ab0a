import { useQueryExperiment } from 'packages/experiments';

/** Whether prices come from realtime documents; until that is known they are asked for in the usual way. */
export function useIsFirestoreEnabled(): boolean {
  const { data } = useQueryExperiment('disable-firestore');
  return Boolean(data) && data?.value !== 'on';
}
