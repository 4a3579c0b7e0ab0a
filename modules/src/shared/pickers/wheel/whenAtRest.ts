/** Longer than a browser takes between two steps of one movement. */
const STILL_MS = 150;

/** Tells each time that an element has come to the end of a scroll. */
export function whenAtRest(node: HTMLElement, tell: () => void, signal: AbortSignal) {
  if ('onscrollend' in window) {
    node.addEventListener('scrollend', tell, { signal });
    return;
  }
  // Older Safari doesn't report it: there nothing moves for a while, and no finger holds the element.
  let isHeld = false;
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => !isHeld && !signal.aborted && tell(), STILL_MS);
  };
  const hold = (event: TouchEvent) => {
    isHeld = event.touches.length > 0;
    wait();
  };
  for (const name of ['touchstart', 'touchend', 'touchcancel'] as const) {
    node.addEventListener(name, hold, { passive: true, signal });
  }
  node.addEventListener('scroll', wait, { signal });
}
