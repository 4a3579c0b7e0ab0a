import { flushSync } from 'react-dom';
import type * as onPhones from './index';

/** Within it the frame that was just drawn reaches the screen. */
const FRAME_MS = 16;

let waiting: (() => void)[] = [];
let isByHand = false;

function catchUp() {
  if (!waiting.length) return;
  const works = waiting;
  waiting = [];
  flushSync(() => {
    for (const work of works) work();
  });
}

// Whatever somebody does next meets a page that knows all that they have typed: nobody can confirm an older amount.
for (const action of ['pointerdown', 'click', 'keydown', 'beforeinput', 'input']) {
  window.addEventListener(
    action,
    ({ isTrusted }) => {
      isByHand = isTrusted;
      catchUp();
    },
    { capture: true },
  );
}

export const afterPaint: typeof onPhones.afterPaint = (work) => {
  // A script that fills in a form reads the page at once.
  if (!isByHand) return work();
  waiting.push(work);
  if (waiting.length === 1) requestAnimationFrame(() => setTimeout(catchUp, FRAME_MS));
};
