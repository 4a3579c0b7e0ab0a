/**
 * The browser's history is walked by the customer and by the app, whose navigator takes closed pages out of it. An own
 * step is known by where it arrives: at the entry that the app has sent it to.
 */
const { history, navigation } = window;

/** Entries carry their number, which outlives a reload. What was not made by the app has none. */
const arrivedAt = (): number | undefined => history.state?.number;
let here = arrivedAt() ?? 0;
const first = here;
let ownTarget: number | undefined;

type Write = History['pushState'];
const numbering =
  (write: Write, step: number): Write =>
  (state, title, url) => {
    here += step;
    write.call(history, { ...state, number: here }, title, url);
  };
history.pushState = numbering(history.pushState, 1);
history.replaceState = numbering(history.replaceState, 0);
// The app may have named its first entry already.
history.replaceState(history.state, '');

history.go = (steps = 0) => {
  ownTarget = here + steps;
  // What a customer has opened inside a frame lies between the app's entries, and a plain walk would count it too.
  const entry = navigation?.entries()[(navigation.currentEntry?.index ?? 0) + steps];
  if (steps && entry) navigation.traverseTo(entry.key).finished?.catch(() => {});
  else History.prototype.go.call(history, steps);
};

/** Also runs for a step forward, which leads no further either. */
type Close = (isForward: boolean) => void;

/** What the customer's next step closes, the topmost last. */
const open: Close[] = [];
/** Where the page stands, and what is to close, while the browser is on its way back there. */
let held: { at: number; isForward: boolean; close: Close } | undefined;

/** The upper half of an entry that stands twice. It says so itself as well, for after a reload. */
let doubled: number | undefined;

function hasEntryBeneath(): boolean {
  const entry = navigation?.currentEntry;
  return entry ? navigation.entries()[entry.index - 1]?.sameDocument === true : here > first;
}

/** From the page that was loaded first a step back leaves the app, with all that is open: it gets an entry to arrive at. */
function keepAnEntryBeneath(): void {
  if (hasEntryBeneath()) return;
  history.pushState({ ...history.state, isDoubled: true }, '');
  doubled = here;
}

function onStep(event: PopStateEvent): void {
  const from = here;
  const to = arrivedAt();
  here = to ?? from;
  const wasDoubled = from === doubled;
  if (history.state?.isDoubled) doubled = here;
  const isOwn = to !== undefined && to === ownTarget;
  if (isOwn) ownTarget = undefined;
  const top = open.at(-1);
  if (isOwn && top && !held) keepAnEntryBeneath();
  if (!isOwn && !top && wasDoubled && here === from - 1) {
    // Nothing is open any more: this doubled entry would show the same page once more, so it is skipped.
    doubled = undefined;
    event.stopImmediatePropagation();
    History.prototype.back.call(history);
    return;
  }
  if (isOwn ? !held : !top) return;

  // The navigator hears nothing of it: the page beneath stays.
  event.stopImmediatePropagation();
  if (!isOwn && here !== from) {
    held ??= { at: from, isForward: here > from, close: top! };
    history.go(held.at - here);
    return;
  }
  const { close = top, isForward = false } = held ?? {};
  held = undefined;
  if (close && open.includes(close)) close(isForward);
}
window.addEventListener('popstate', onStep, { capture: true });

/** As Android's back key does, the customer's step back closes what lies on top, and leads no further. */
export function closeOnBack(close: Close): () => void {
  open.push(close);
  keepAnEntryBeneath();
  return () => void open.splice(open.indexOf(close), 1);
}

/** For a page that is not to be the last of the app: where the customer's step back would leave it, this happens instead. */
export const stayOnBack = (instead: Close): (() => void) =>
  here === doubled || !hasEntryBeneath() ? closeOnBack(instead) : () => {};
