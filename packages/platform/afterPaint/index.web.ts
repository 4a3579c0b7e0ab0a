import { flushSync } from 'react-dom';
import type * as onPhones from './index';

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
  if (waiting.length === 1) requestAnimationFrame(followFrame);
};

/** A message that is sent with a frame arrives once that is painted; what else has waited for it comes first. */
function followFrame() {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = () => setTimeout(catchUp);
  port2.postMessage('painted');
}
