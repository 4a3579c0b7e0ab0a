import { steadyNow } from './steadyNow';

const SOON_MS = 30;

/**
 * Gathers what comes and hands it over together: soon after a quiet time, and never more than once in `ms`. Only `stop` loses
 * what has not been handed over yet.
 */
export function gather<Item>(ms: number, tell: (items: Item[]) => void) {
  let items: Item[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let toldAt = Number.NEGATIVE_INFINITY;
  const flush = () => {
    const gathered = items;
    items = [];
    timer = undefined;
    toldAt = steadyNow();
    tell(gathered);
  };
  return {
    add: (item: Item): void => {
      items.push(item);
      // What belongs together often comes in several messages, one right behind the other.
      timer ??= setTimeout(flush, Math.max(Math.min(SOON_MS, ms), toldAt + ms - steadyNow()));
    },
    stop: (): void => clearTimeout(timer),
  };
}
