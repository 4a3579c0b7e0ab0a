import { useEffect } from 'react';
import type * as onPhones from './mouseDrag';

/** Less than this is a click with an unsteady hand. */
const STARTS_AT = 6;

/**
 * A browser moves a row by finger, wheel and key; a mouse without a sideways wheel draws it. Cards that are `step` apart come
 * to rest at an edge, everything else stays where it is let go.
 */
export const useMouseDrag: typeof onPhones.useMouseDrag = (list, step) => {
  useEffect(() => {
    const row = list.current?.getScrollableNode() as unknown as HTMLElement | undefined;
    if (!row) return;
    const listening = new AbortController();
    const { signal } = listening;

    const draw = (down: PointerEvent) => {
      if (down.pointerType !== 'mouse' || down.button !== 0) return;
      const start = row.scrollLeft;
      const drawing = new AbortController();
      const whileDown = { signal: AbortSignal.any([signal, drawing.signal]) };
      let way = 0;

      const move = ({ clientX }: PointerEvent) => {
        const distance = down.clientX - clientX;
        if (!way && Math.abs(distance) < STARTS_AT) return;
        way = distance;
        row.style.scrollSnapType = 'none';
        row.scrollLeft = start + distance;
      };
      const letGo = () => {
        drawing.abort();
        if (!way) return;
        // The card that is drawn must not take the end of the way as a press. The click follows at once, or never.
        const stop = (click: MouseEvent) => click.stopPropagation();
        window.addEventListener('click', stop, { capture: true });
        setTimeout(() => window.removeEventListener('click', stop, { capture: true }));
        if (step === undefined) return;
        // A short pull is enough for the next card, as it is for a finger.
        const cards = start / step + way / step;
        const card = step * (way > 0 ? Math.ceil(cards - 0.2) : Math.floor(cards + 0.2));
        const offset = Math.min(Math.max(0, card), row.scrollWidth - row.clientWidth);
        const leftAt = row.scrollLeft;
        const settling = new AbortController();
        const settle = () => {
          // The last step of the hand ends here as well.
          if (row.scrollLeft === leftAt && Math.abs(offset - leftAt) > 1) return;
          settling.abort();
          row.style.removeProperty('scroll-snap-type');
        };
        row.addEventListener('scrollend', settle, { signal: AbortSignal.any([signal, settling.signal]) });
        list.current?.scrollToOffset?.({ offset, animated: true });
      };
      window.addEventListener('pointermove', move, whileDown);
      window.addEventListener('pointerup', letGo, whileDown);
      window.addEventListener('pointercancel', letGo, whileDown);
    };

    row.addEventListener('pointerdown', draw, { signal });
    // Pictures and links would be carried off instead.
    row.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
    return () => listening.abort();
  }, [list, step]);
};
