import { navigationService } from 'packages/navigation';
import { privacyInView } from 'packages/navigation/privacy';
import { useIsCovered } from 'packages/network/query/useIsCovered';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { isCoveredByLayer, onLayerChange } from 'packages/platform/layer/topmost';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/**
 * The one queue for whatever opens by itself. Nothing takes the place of a sheet that the customer is reading, and nothing
 * rises above a PIN, a code or the lock:
 *
 *     usePrompt({
 *       kind: 'offer',
 *       isDue: isNight && !hasSeen,
 *       open: () => BottomSheetService.show({ onCancelCallback: remember, renderContent: … }),
 *     });
 *
 * On a page it waits until that page is in view; outside of all pages it comes above any. Once `isDue` is false it has
 * been taken back. What is open already stays: its owner closes it. `open` says when the customer is done with it, and
 * then the next one comes. It comes again when it is due anew, or when its page comes back into view and it still is, so
 * remember an answer where `isDue` reads it.
 *
 * Code outside of components, such as a listener of a kit, puts itself into the queue and keeps what takes it back:
 *
 *     const takeBack = waitForTurn({ kind: 'request', open: () => showRequest(request) });
 */
type Prompt = {
  kind: PromptKind;
  /** Opens it, and is fulfilled or rejected when that is over. Nothing to show any more? Then it is over at once. */
  open: () => Promise<unknown>;
};

/** Who goes first when several wait; among their like, whoever came first. */
const kinds = [
  /** Explains the page that has just opened, and comes with it. */
  'guide',
  /** Somebody waits for the customer's answer, such as a dapp for a signature. */
  'request',
  /** Makes the account or a wallet safer. */
  'security',
  /** The exchange has to know the customer anew. */
  'identity',
  /** Something that the customer may like. */
  'offer',
  /** Comes back now and then, and can wait. */
  'reminder',
] as const;
type PromptKind = (typeof kinds)[number];

/** Nothing has opened or closed for so long: whoever was about to press something has done so. */
const CALM_MS = 1000;

let waiting: Prompt[] = [];
let isAsking = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopWatching: (() => void) | undefined;

const isFree = () =>
  !isAsking && !isCoveredByLayer() && privacyInView() !== 'secret' && AppState.currentState !== 'background';

function look(): void {
  clearTimeout(timer);
  const [first] = waiting;
  if (!first) {
    stopWatching?.();
    stopWatching = undefined;
    return;
  }
  stopWatching ??= watch();
  if (isFree()) timer = setTimeout(() => void openFirst(), first.kind === 'guide' ? 0 : CALM_MS);
}

function watch() {
  let isOver = false;
  const app = AppState.addEventListener('change', look);
  const stops = [onLayerChange(look), () => app.remove()];
  void navigationService.getNavigator().then((navigator) => {
    if (!isOver) stops.push(navigator.addListener('state', look));
  });
  return () => {
    isOver = true;
    for (const stop of stops) stop();
  };
}

async function openFirst(): Promise<void> {
  const first = waiting.shift();
  if (!first) return;
  isAsking = true;
  try {
    await first.open();
  } catch (error) {
    // A popup that was called off rejects without a reason.
    if (error) errorMonitor.captureException(error);
  } finally {
    isAsking = false;
    look();
  }
}

export function waitForTurn(prompt: Prompt): () => void {
  waiting = [...waiting, prompt].sort((one, other) => kinds.indexOf(one.kind) - kinds.indexOf(other.kind));
  look();
  return () => {
    waiting = waiting.filter((other) => other !== prompt);
    look();
  };
}

export function usePrompt({ isDue, kind, open }: Prompt & { isDue: boolean }): void {
  const isWanted = !useIsCovered(isDue) && isDue;
  const onTurn = useEffectEvent(open);
  useEffect(() => (isWanted ? waitForTurn({ kind, open: () => onTurn() }) : undefined), [isWanted, kind]);
}
