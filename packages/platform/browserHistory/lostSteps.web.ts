// Before the navigator listens: the first listener hears first, and a step that closes a popup is none of the navigator's.
import './steps';

/**
 * The steps of a task share the address of its first page. When the browser loads one anew they are all that page again,
 * and the way back would show it once for each: the app starts at the first of them.
 */
export async function leaveLostSteps(): Promise<void> {
  const { navigation } = window;
  const current = navigation?.currentEntry;
  if (!current) return;
  const before = navigation
    .entries()
    .findLastIndex(({ index, url, sameDocument }) => index < current.index && (url !== current.url || !sameDocument));
  const first = navigation.entries()[before + 1];
  if (first && first.index < current.index) await navigation.traverseTo(first.key).finished?.catch(() => {});
}
