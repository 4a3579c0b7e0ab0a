import type { NavigationState, PartialState } from '@react-navigation/native';
import { hasBrowserHistory } from 'packages/platform/browserHistory';
import { type Navigator, navigationService } from './navigationService';

type State = NavigationState | PartialState<NavigationState> | undefined;

const keysOf = (state: State): string[] =>
  (state?.routes ?? []).flatMap(({ key = '', state: inner }) => [key, ...keysOf(inner)]);

/** All that is open above the first page of each area. */
const stepsOf = (state: State): string[] =>
  (state?.routes ?? []).flatMap(({ key = '', state: inner }, index) => [
    ...(index > 0 && state?.type !== 'tab' ? [key] : []),
    ...stepsOf(inner),
  ]);

const done = new Set<string>();
const closed = new Set<string>();
let watched: Navigator | undefined;

function watch(navigator: Navigator): void {
  if (watched === navigator) return;
  watched = navigator;
  navigator.addListener('state', () => {
    const open = new Set(keysOf(navigator.getRootState()));
    for (const key of done) if (!open.has(key)) closed.add(key);
    if (closed.has(navigator.getCurrentRoute()?.key ?? '')) void navigationService.leaveTask();
  });
}

/**
 * The task that is open has been carried out. The browser's buttons bring back what was closed, but from now on they lead
 * home in place of its steps, which must not be taken twice. Another page may have taken the place of the form since.
 */
export async function endTask(form?: string): Promise<void> {
  if (!hasBrowserHistory) return;
  const navigator = await navigationService.getNavigator();
  watch(navigator);
  for (const key of [...stepsOf(navigator.getRootState()), ...(form ? [form] : [])]) done.add(key);
}
